using System.Collections;

namespace Tallowmark.Tests;

public class SceneTests
{
    readonly List<string> told = [];

    public SceneTests()
    {
        Engine.Reset();
        Heard.Told = told;
    }

    [Fact]
    public void A_component_on_an_inactive_object_is_created_before_the_message_that_follows_the_activation()
    {
        var door = New("door");
        door.SetActive(false);
        door.Add<Heard>();
        door.Send("Knock", 1);
        door.SetActive(true);
        door.Send("Knock", 2);
        Engine.Step(0.1f);
        Assert.Equal(["created", "activated", "knock 2", "started"], told);
    }

    [Fact]
    public void Who_replaces_itself_inside_a_message_leaves_one_receiver()
    {
        var zombie = New("zombie");
        zombie.Add<Swapped>();
        zombie.Send("Turn");
        zombie.Send("Knock", 1);
        Assert.Equal(["created", "activated", "knock 1"], told);
        Assert.Single(zombie.Components);
    }

    [Fact]
    public void Receivers_write_into_the_senders_array_and_all_of_them_run()
    {
        var target = New("target");
        target.Add<Halver>();
        target.Add<Halver>();
        object[] hit = ["Gun", 0, 0, 40f];
        target.Send("AttackHit", hit);
        target.Send("NobodyKnowsThis", hit);
        Assert.Equal(10f, hit[3]);
    }

    [Fact]
    public void On_and_off_come_in_pairs_whatever_is_switched_meanwhile()
    {
        var lamp = New("lamp");
        lamp.Add<Stubborn>();
        lamp.Add<Heard>();
        lamp.SetActive(false);
        Assert.True(lamp.Get<Heard>()!.Awake);
        Assert.Equal(["created", "activated"], told);
        lamp.SetActive(false);
        Assert.Equal(["created", "activated", "deactivated"], told);
    }

    [Fact]
    public void Nobody_steps_before_the_start()
    {
        New("maker").Add<Maker>();
        Engine.Step(0.1f);
        Assert.Equal(["created", "activated"], told);
        Engine.Step(0.1f);
        Assert.Equal(["created", "activated", "started", "late step"], told);
    }

    [Fact]
    public void An_object_that_goes_off_ends_its_routines_for_good()
    {
        var lamp = New("lamp");
        lamp.Add<Waiter>().Begin();
        Engine.Step(0.1f);
        lamp.SetActive(false);
        lamp.SetActive(true);
        for (int i = 0; i < 20; i++) Engine.Step(0.1f);
        Assert.Equal(["begin"], told);
    }

    [Fact]
    public void Waits_end_after_their_time_and_a_waiting_routine_goes_on_in_the_same_frame()
    {
        var lamp = New("lamp");
        lamp.Add<Waiter>().Begin();
        for (int i = 0; i < 57; i++) Engine.Step(1 / 60f);
        Assert.Equal(["begin", "inner", "outer"], told);

        told.Clear();
        Time.Keeper = () => 0;
        lamp.Get<Waiter>()!.Begin();
        for (int i = 0; i < 100; i++) Engine.Step(1 / 60f);
        Assert.Equal(["begin"], told);
    }

    [Theory]
    [InlineData(0, 90, 0, 1, 0, 0)]
    [InlineData(90, 0, 0, 0, -1, 0)]
    [InlineData(0, 270, 0, -1, 0, 0)]
    public void Yaw_turns_north_to_east_and_pitch_looks_down(float pitch, float yaw, float roll, float x, float y, float z)
    {
        var thing = New("thing");
        thing.LocalAngles = new(pitch, yaw, roll);
        Assert.Equal(new Vector3(pitch, yaw, roll), thing.LocalAngles);
        Assert.True(Vector3.Distance(thing.Forward, new(x, y, z)) < 1e-5f);
    }

    [Fact]
    public void A_new_parent_leaves_a_thing_where_it_is()
    {
        var cell = New("cell");
        cell.LocalPosition = new(100, 0, 200);
        cell.LocalAngles = new(0, 90, 0);
        var box = New("box");
        box.LocalPosition = new(101, 0, 200);
        box.LocalAngles = new(0, 180, 0);
        box.Parent = cell;
        Assert.True(Vector3.Distance(new(101, 0, 200), box.Position) < 1e-3f);
        Assert.Equal(90, box.LocalAngles.Y);
        cell.LocalPosition = Vector3.Zero;
        Assert.True(Vector3.Distance(new(1, 0, 0), box.Position) < 1e-3f);
    }

    [Fact]
    public void An_instance_shares_nothing_with_its_template_that_can_change()
    {
        var template = Kit.Node("Lamp", Kit.Node("Bulb").With<Pointer>());
        template.With<Pointer>(p => (p.Target, p.Marks) = (template.Child(0), [1]));
        var lamp = Templates.New(template);
        lamp.Get<Pointer>()!.Marks.Add(2);
        lamp.Child(0).Name = "Broken";
        Assert.Same(lamp.Child(0), lamp.Get<Pointer>()!.Target);
        Assert.Equal([1], template.Get<Pointer>()!.Marks);
        Assert.Equal("Bulb", template.Child(0).Name);
    }

    static SceneObject New(string name) => new(name) { Parent = Engine.Root };

    class Heard : Component
    {
        public static List<string> Told = [];
        protected override void Created() => Told.Add("created");
        protected override void Activated() => Told.Add("activated");
        protected override void Deactivated() => Told.Add("deactivated");
        protected override void Started() => Told.Add("started");
        void Knock(int times) => Told.Add($"knock {times}");
    }

    /// <summary>Can be switched off only the second time.</summary>
    class Stubborn : Component
    {
        bool gave;

        protected override void Deactivated()
        {
            if (gave) return;
            gave = true;
            Object.SetActive(true);
        }
    }

    /// <summary>Makes somebody in the middle of its first frame.</summary>
    class Maker : Component
    {
        protected override void Frame()
        {
            if (Object.ChildCount == 0) new SceneObject("made") { Parent = Object }.Add<Late>();
        }
    }

    class Late : Heard
    {
        protected override void LateFrame() => Told.Add("late step");
    }

    class Swapped : Component
    {
        void Turn()
        {
            Object.Remove(this);
            Object.Add<Heard>();
            Start("Late_Co");
        }

        void Knock(int times) => Heard.Told.Add("old");

        IEnumerator Late_Co()
        {
            Heard.Told.Add("late");
            yield break;
        }
    }

    class Halver : Component
    {
        void AttackHit(object[] hit) => hit[3] = (float)hit[3] / 2;
    }

    class Pointer : Component
    {
        public SceneObject? Target;
        public List<int> Marks = [];
    }

    class Waiter : Component
    {
        public void Begin() => Start("Outer_Co");

        IEnumerator Outer_Co()
        {
            Heard.Told.Add("begin");
            yield return Start("Inner_Co", 0.95f);
            Heard.Told.Add("outer");
        }

        IEnumerator Inner_Co(float seconds)
        {
            yield return Wait.Game(seconds);
            Heard.Told.Add("inner");
        }
    }
}
