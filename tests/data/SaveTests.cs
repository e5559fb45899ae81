using System.Formats.Nrbf;
using System.Runtime.InteropServices;

namespace Tallowmark.Tests;

public sealed class SaveTests : IDisposable
{
    readonly SaveFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void The_first_start_makes_three_files_and_the_next_one_reads_them()
    {
        Assert.False(SaveFolder.Start());
        Assert.Equal(["BaseData", "GameData", "PlayerData"], Files.List(folder.Path));
        Assert.Empty(folder.Old);
        Assert.Equal(30, GameData.MBOpen.Count);

        Assert.True(SaveFolder.Start());
        Assert.Equal(1, GameData.MBOpen["BIN0390"]);
        Assert.Equal(-100, GameData.PI.inout);
    }

    [Fact]
    public void Every_field_comes_back()
    {
        GameData.BI = Sample.Of<GameData.BaseInfo>(1);
        GameData.PI = Sample.Of<GameData.PlayerInfo>(1000);
        GameData.DI = Sample.Of<GameData.DefenceInfo>(2000);
        GameData.SupplyList = Sample.Of<List<GameData.SupplyInfo>>(3000);
        GameData.JournalList = Sample.Of<Dictionary<string, int>>(4000);
        GameData.MissionList = Sample.Of<Dictionary<string, int>>(5000);
        GameData.AchievementList = Sample.Of<Dictionary<string, GameData.AchievementInfo>>(6000);
        GameData.EI = Sample.Of<GameData.EnvironmentInfo>(7000);
        GameData.AI = Sample.Of<GameData.AdInfo>(8000);
        GameData.MapDic = Sample.Of<Dictionary<string, GameData.MapInfo>>(9000);
        GameData.BuildingDic = Sample.Of<Dictionary<string, GameData.BuildingInfo>>(10000);
        GameData.CharDic = Sample.Of<Dictionary<string, GameData.CharacterInfo>>(11000);
        GameData.ItemDic = Sample.Of<Dictionary<string, GameData.ItemInfo>>(12000);
        // A character that wears nothing and an item of one kind: most members of both are nothing.
        GameData.CharDic.Add("123456789", new() { humaninfo = new() });
        GameData.ItemDic.Add("123456789", new() { itemtype = 6, journalinfo = new() { num = 301001 } });
        GameData.MBOpen = [];

        SaveFolder.Save(7);
        string before = Everything();
        Assert.True(SaveFolder.Start());
        Assert.Equal(before, Everything());
    }

    static string Everything() => Sample.Describe(new object[]
    {
        GameData.BI, GameData.PI, GameData.DI, GameData.SupplyList, GameData.JournalList, GameData.MissionList, GameData.AchievementList,
        GameData.EI, GameData.AI, GameData.MapDic, GameData.BuildingDic, GameData.CharDic, GameData.ItemDic, GameData.MBOpen,
    });

    /// <summary>What other programs find in a file: the names are the format.</summary>
    [Fact]
    public void A_file_is_a_graph_of_named_records_followed_by_zeros()
    {
        GameData.ItemDic.Add("100000001", new() { itemtype = 1, weaponinfo = new() { gm = [1, 3] } });
        SaveLoad.SaveGame();
        var plain = Lz4Block.Decompress(SaveLoad.AESDecrypt256(Files.Read(folder["GameData"]), SaveLoad.save_key));
        Assert.True(plain.Length >= 256);
        using var stream = new MemoryStream(plain);
        var root = (ClassRecord)NrbfDecoder.Decode(stream, leaveOpen: true);
        Assert.All(plain[(int)stream.Position..], rest => Assert.Equal(0, rest));

        Assert.Equal("Master.SaveLoad+SaveGameTemp", root.TypeName.FullName);
        Assert.Equal(["GDEI", "GDAI", "GDMI", "GDBI", "GDCI", "GDII", "GDMB"], root.MemberNames);
        var items = root.GetClassRecord("GDII")!;
        Assert.True(items.TypeNameMatches(typeof(Dictionary<string, GameData.ItemInfo>)));
        var pair = (ClassRecord)((SZArrayRecord<SerializationRecord>)items.GetArrayRecord("KeyValuePairs")!).GetArray()[0]!;
        var weapon = pair.GetClassRecord("value")!.GetClassRecord("weaponinfo")!;
        Assert.Equal("Master.GameData+WeaponData", weapon.TypeName.FullName);
        Assert.Equal([1, 3], ((SZArrayRecord<int>)weapon.GetClassRecord("gm")!.GetArrayRecord("_items")!).GetArray());
    }

    public static TheoryData<string, string> Harm()
    {
        var cases = new TheoryData<string, string>();
        foreach (string name in SaveFolder.Names)
            foreach (string harm in new[] { "removed", "emptied", "truncated", "overwritten", "one bit", "of another day" })
                cases.Add(name, harm);
        return cases;
    }

    [Theory]
    [MemberData(nameof(Harm))]
    public void A_bad_file_brings_back_the_newest_good_set(string name, string harm)
    {
        SaveFolder.Start();
        for (int mark = 1; mark <= 4; mark++) SaveFolder.Save(mark);
        // The set before the last one is bad, too.
        SaveFolder.Hurt(folder["SaveOld/" + name + "_Old_4"], harm);
        SaveFolder.Hurt(folder[name], harm);

        Assert.False(SaveFolder.Start());
        if (name == "BaseData")
        {
            // Nothing but the settings is of the day before.
            Assert.Equal((4, 4), (GameData.EI.time_hour, GameData.PI.mapx));
            Assert.Equal(harm == "of another day" ? 1 : 2, GameData.BI.deadcount);
            return;
        }
        Assert.Equal(2, SaveFolder.Mark);

        // A changed option must not spoil the set that the game lives on.
        GameData.BI.SwitchMusic();
        SaveLoad.SaveBi();
        Files.Delete(folder["GameData"]);
        Assert.False(SaveFolder.Start());
        Assert.Equal(2, SaveFolder.Mark);

        SaveFolder.Save(5);
        Assert.True(SaveFolder.Start());
        Assert.Equal(5, SaveFolder.Mark);
    }

    [Fact]
    public void Where_no_set_is_whole_the_world_takes_the_nearest_partners()
    {
        SaveFolder.Start();
        for (int mark = 1; mark <= 3; mark++) SaveFolder.Save(mark);
        foreach (string file in folder.Old.Where(file => file.StartsWith("PlayerData"))) Files.Delete(folder["SaveOld/" + file]);
        SaveFolder.Hurt(folder["GameData"], "emptied");

        Assert.False(SaveFolder.Start());
        Assert.Equal((2, 2, 3), (GameData.EI.time_hour, GameData.BI.deadcount, GameData.PI.mapx));
    }

    [Fact]
    public void Without_a_readable_world_everything_begins_anew_and_nothing_is_thrown_away()
    {
        byte[] strange = [1, 2, 3];
        foreach (string name in SaveFolder.Names) Files.Write(folder[name], strange);

        Assert.Equal(-1, SaveLoad.LoadGame());
        SaveLoad.LoadBi(-1);
        SaveLoad.LoadPi(-1);
        Assert.Equal(["BaseData_OldNew", "GameData_Old_1", "PlayerData_OldNew"], folder.Old);
        Assert.All(folder.Old, name => Assert.Equal(strange, Files.Read(folder["SaveOld/" + name])));
        Assert.True(SaveFolder.Start());
    }

    /// <summary>Somebody else holds the world when the game starts: it can't be read, but moved. Then something lies where it should go.</summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void A_world_that_cannot_be_read_is_never_lost(bool blocked, int saved)
    {
        SaveFolder.Start();
        SaveFolder.Save(1);
        Directory.Delete(folder["SaveOld"], recursive: true);
        var world = Files.Read(folder["GameData"]);
        if (blocked) Files.MakeFolder(folder["SaveOld/GameData_Old_1"]);
        // Nobody else reads it. Windows also asks whether it may be moved.
        using (new FileStream(folder["GameData"], FileMode.Open, FileAccess.Read, OperatingSystem.IsWindows() ? FileShare.Delete : FileShare.None))
        {
            Assert.False(SaveFolder.Start());
            Assert.Equal(saved, SaveLoad.SaveRun(SaveLoad.RunImage()));
        }
        Assert.Equal(world, Files.Read(folder[blocked ? "GameData" : "SaveOld/GameData_Old_1"]));
    }

    /// <summary>The moments at which a save can be broken off: while it writes, and while so many of the new files have their places.</summary>
    [Theory]
    [InlineData(false, 0, 1)]
    [InlineData(true, 0, 2)]
    [InlineData(true, 1, 2)]
    [InlineData(true, 2, 2)]
    [InlineData(true, 3, 2)]
    public void A_save_that_is_broken_off_is_there_as_a_whole_or_not_at_all(bool finished, int placed, int mark)
    {
        SaveFolder.Start();
        SaveFolder.Save(1);
        var old = Array.ConvertAll(SaveFolder.Names, name => Files.Read(folder[name]));
        SaveFolder.Save(2);
        for (int i = placed; i < 3; i++)
        {
            Files.Move(folder[SaveFolder.Names[i]], folder[SaveFolder.Names[i] + "_New"]);
            Files.Write(folder[SaveFolder.Names[i]], old[i]);
        }
        if (finished) Files.Write(folder["Finished"], []);
        else SaveFolder.Hurt(folder["GameData_New"], "truncated");

        Assert.True(SaveFolder.Start());
        Assert.Equal(mark, SaveFolder.Mark);
        Assert.Equal(["BaseData", "GameData", "PlayerData"], Files.List(folder.Path));
    }

    [Fact]
    public void A_failed_write_is_reported_and_keeps_the_old_file()
    {
        SaveFolder.Start();
        SaveFolder.Save(1);
        GameData.BI.deadcount = GameData.PI.mapx = GameData.EI.time_hour = 2;
        // A folder stands where a new file has to be written; the others find their place.
        Files.MakeFolder(folder["GameData_New"]);
        Assert.Equal(0, SaveLoad.SaveRun(SaveLoad.RunImage()));
        foreach (string name in SaveFolder.Names) Files.MakeFolder(folder[name + "_New"]);
        Assert.Equal((0, 0, 0), (SaveLoad.SaveGame(), SaveLoad.SaveBi(), SaveLoad.SavePi()));
        Assert.True(SaveFolder.Start());
        Assert.Equal(1, SaveFolder.Mark);
    }

    [Fact]
    public void Files_of_older_versions_are_completed()
    {
        GameData.BI.helpsub = [.. Enumerable.Repeat(1, 31)];
        GameData.DI = null!;
        GameData.SupplyList = null!;
        SaveFolder.Save(1);
        Assert.True(SaveFolder.Start());
        Assert.Equal((40, 31), (GameData.BI.helpsub.Length, GameData.BI.helpsub.Sum()));
        Assert.Equal(1, GameData.DI.stage);
        Assert.Empty(GameData.SupplyList);
    }

    /// <summary>They say behind the graph to which save they belong, or nowhere.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Files_of_older_versions_go_together(bool numbered)
    {
        SaveFolder.Start();
        for (int mark = 1; mark <= 3; mark++) SaveFolder.Save(mark);
        foreach (var file in Directory.GetFiles(folder.Path, "*", SearchOption.AllDirectories))
        {
            var plain = Lz4Block.Decompress(SaveLoad.AESDecrypt256(Files.Read(file), SaveLoad.save_key));
            using var stream = new MemoryStream(plain);
            NrbfDecoder.Decode(stream, leaveOpen: true);
            byte[] root = plain[1..5], first = [1, 0, 0, 0];
            if (numbered) root.CopyTo(plain, (int)stream.Position);
            first.CopyTo(plain, 1);
            first.CopyTo(plain, 5 + plain.AsSpan(5).IndexOf(root));
            Files.Write(file, SaveLoad.AESEncrypt256(Lz4Block.Compress(plain), SaveLoad.save_key));
        }
        Assert.True(SaveFolder.Start());
        Assert.Equal(3, SaveFolder.Mark);
        SaveLoad.SaveBi();
        Assert.True(SaveFolder.Start());
        SaveFolder.Hurt(folder["GameData"], "truncated");
        Assert.False(SaveFolder.Start());
        Assert.Equal(2, GameData.PI.mapx);
        SaveFolder.Save(4);
        Assert.True(SaveFolder.Start());
    }

    /// <summary>Damage that the cipher and the compression let through, as in the saved game of the games service.</summary>
    [Fact]
    public void Two_thousand_damaged_graphs_neither_crash_nor_hang()
    {
        GameData.ItemDic = Sample.Of<Dictionary<string, GameData.ItemInfo>>(1);
        GameData.CharDic = Sample.Of<Dictionary<string, GameData.CharacterInfo>>(1000);
        using var whole = SaveLoad.CloudImage();
        var image = MemoryMarshal.Cast<byte, char>(whole.Bytes).ToArray();
        int used = Array.FindLastIndex(image, letter => letter != 0);
        var random = new Random(1);
        int read = 0;
        for (int i = 0; i < 2_000; i++)
        {
            var damaged = (char[])image.Clone();
            for (int n = random.Next(1, 4); n > 0; n--) damaged[random.Next(used)] ^= (char)(1 << random.Next(16));
            try
            {
                SaveLoad.FromString<SaveLoad.SaveDataTemp>(new string(damaged));
                read++;
            }
            catch (Exception error)
            {
                Assert.IsNotType<OutOfMemoryException>(error);
                Assert.IsNotType<NullReferenceException>(error);
            }
        }
        // Most of a graph is numbers and names of things.
        Assert.InRange(read, 200, 1999);
    }

    [Fact]
    public void Only_the_record_that_was_asked_for_is_made()
    {
        string settings = SaveLoad.ToString(GameData.BI);
        Assert.Throws<InvalidDataException>(() => SaveLoad.FromString<GameData.PlayerInfo>(settings));
        Assert.ThrowsAny<Exception>(() => SaveLoad.FromString<GameData.BaseInfo>(settings[..(settings.Length / 4)]));
    }
}
