namespace Master;

/// <summary>Texts in every language, and the key table.</summary>
public static partial class BaseData
{
    /// <summary>The system's own numbers of English, Korean and Russian, in the order of the tables' columns.</summary>
    static readonly int[] languages = [10, 23, 30];

    /// <summary>The language in use: 0 the default one, the others as the tables have them.</summary>
    public static int language;
    /// <summary>The system's own number of the language last set.</summary>
    public static int language_ori;
    /// <summary>The highest language number.</summary>
    public static int language_count = languages.Length - 1;

    /// <summary>Key strings by number; they exist only while the program runs.</summary>
    public static Dictionary<int, string> Name;

    public static Dictionary<int, LocalDataOrigin> LocalData;
    public static List<LocalDataOrigin> LoadingTipDataText;
    public static Dictionary<int, LocalDataOrigin> JournalDataText;

    public class LocalDataOrigin
    {
        public int index;
        /// <summary>2 marks a tip of the loading screen.</summary>
        public int type;
        public string[] text;
    }

    public static void LocalInit(Dictionary<string, string> info_ori)
    {
        LoadTexts(info_ori, "LocalData", LocalData);
        LoadingTipDataText.AddRange(LocalData.Values.Where(text => text.type == 2));
        LoadTexts(info_ori, "JournalDataText", JournalDataText);
    }

    static void LoadTexts(Dictionary<string, string> info_ori, string table, Dictionary<int, LocalDataOrigin> texts) => Load(info_ori, table, texts, (row, line) =>
        line.text = [.. row.Texts().Select(text => text.Replace("&&", ",").Replace("\\n", "\n"))]);

    /// <summary>Takes over the system's language where the game speaks it.</summary>
    public static void SetLanguage(int num_temp)
    {
        language_ori = num_temp;
        language = Math.Max(0, Array.IndexOf(languages, num_temp));
    }

    public static void SetNameText(int num_temp, string info_temp) => Name[num_temp] = info_temp;

    public static string GetName(int num_temp) => Name[num_temp];
}
