namespace Master;

/// <summary>Sounds and music by name.</summary>
public static partial class BaseData
{
    public static List<SoundInfo> SoundList;
    public static List<MusicInfo> MusicList;

    public class SoundInfo
    {
        public int index;
        public int type;
        public string name;
    }

    public class MusicInfo
    {
        public int index;
        public int type;
        public string name;
    }

    public static void Soundinit(Dictionary<string, string> info_ori) =>
        SoundList.AddRange(TableRow.Of(info_ori, "SoundListData").Select(row => row.Fill(new SoundInfo { name = row.Text("name") })));

    public static void Musicinit(Dictionary<string, string> info_ori) =>
        MusicList.AddRange(TableRow.Of(info_ori, "MusicListData").Select(row => row.Fill(new MusicInfo { name = row.Text("name") })));
}
