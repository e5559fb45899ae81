namespace Tallowmark.Tests;

public class NeedsTests
{
    readonly Crowd.Passer person;

    public NeedsTests()
    {
        Crowd.New();
        Crowd.Player(new(50, 0, 50));
        person = Crowd.Person(Vector3.Zero);
        Street.Told.Clear();
        var record = person.Record;
        (record.steminahungry, record.steminamax, record.steminahungrydec) = (1000, 1000, 0.1f);
        (record.life, record.lifewound, record.lifemax, record.lifeinc) = (5, 80, 100, 0.01f);
        (record.stemina, record.steminainc) = (500, 0.1f);
        record.buff.Clear();
    }

    // What is left of satiety, life, the bound that wounds set it, and breath.
    [Theory]
    [InlineData(0, true, 880, 74, 89, 880)]
    [InlineData(0, false, 854.3f, 61.7f, 86.2f, 854.3f)]
    [InlineData(1, true, 790, 50, 84.5f, 790)]
    [InlineData(1, false, 715, 40.4f, 83.5f, 715)]
    [InlineData(2, true, 700, 5, 80, 0)]
    [InlineData(2, false, 385, 5, 80, 0)]
    [InlineData(3, true, 940, 100, 100, 940)]
    public void Ten_minutes_cost_and_heal_by_posture_and_weather(int posture, bool indoors, float hungry, float life, float wound, float breath)
    {
        Use.GetEI().rainstate = 6;
        person.Indoors = indoors;
        person.Live(posture, 600);
        var now = person.Record;
        Assert.Equal(hungry, now.steminahungry, 1.5f);
        Assert.Equal(life, now.life, 0.2f);
        Assert.Equal(wound, now.lifewound, 0.2f);
        Assert.Equal(breath, now.stemina, 1.5f);
    }

    [Fact]
    public void Hunger_kills_in_the_end_and_only_once()
    {
        person.Record.steminahungry = 0;
        person.Record.lifeinc = 0.2f;
        person.Live(0, 60);
        Assert.Equal(0, person.Record.steminahungry);
        Assert.InRange(person.Record.lifewound, 40, 60);
        person.Live(0, 600);
        Assert.Equal(["dies"], Street.Told);
    }

    [Fact]
    public void Who_is_out_of_breath_walks_until_a_good_part_of_it_is_back()
    {
        person.Record.stemina = 60;
        person.Go(new(0, 0, 25), csHuman.ActionState.Run);
        Street.Wait(0.5f);
        Assert.False(person.OutOfBreath);
        person.Record.stemina = 49;
        Street.Wait(0.1f);
        Assert.True(person.OutOfBreath);
        Assert.Equal(csHuman.ActionState.Walk, person.this_action);
        person.Record.stemina = 140;
        Street.Wait(0.1f);
        Assert.True(person.OutOfBreath);
        person.Record.stemina = 160;
        Street.Wait(0.1f);
        Assert.False(person.OutOfBreath);
    }

    [Theory]
    [InlineData(30), InlineData(60), InlineData(144)]
    public void Effects_do_the_same_at_any_frame_rate_and_end(int rate)
    {
        person.Indoors = true;
        person.Record.buff.Add(new() { lowtype = 7, goodbad = 2, effect = 300, level = 2, effecttime = 50 });
        person.Record.buff.Add(new() { lowtype = 8, goodbad = 2, effect = 50, level = 1, effecttime = 20 });
        person.Record.lifeinc = 0;
        person.Record.bioreg = 0.5f;
        person.Live(0, 1, rate);
        Assert.Equal(0.8f, person.Pace, 0.001f);
        Assert.Equal(79.5f, person.Record.lifewound, 0.01f);
        person.Live(0, 2, rate);
        Assert.Equal(79, person.Record.lifewound, 0.05f);
        Assert.Single(person.Record.buff);
        person.Live(0, 3, rate);
        Assert.Empty(person.Record.buff);
        Assert.Equal(1, person.Pace);
    }

    [Fact]
    public void Experience_waits_for_the_end_of_the_tutorial_and_counts_every_level()
    {
        var player = Use.CCDH("1");
        var who = csManager.obj_player.Get<csPlayer>()!;
        who.GetExp(1000);
        Assert.Equal(0, player.survivalexp);
        Use.GetBI().tutorial = 1;
        Street.Told.Clear();
        who.GetExp(60 + 126 + 5);
        Assert.Equal((3, 5), (player.survivallevel, player.survivalexp));
        Assert.Equal(["text " + Use.GetLocal(Text.NewLevel)], Street.Told);
        Assert.Equal(2, Use.GAI()["402003"].count);
    }
}
