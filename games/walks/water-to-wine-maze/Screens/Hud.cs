namespace Kelmo.Games.Labirinto;

/// <summary>The drops that were picked up.</summary>
sealed class PanelDropBehaviour : SceneObject
{
    readonly Tally m_textDrops = new(Pictures.Drop, at: default, format: "'x'0");

    public PanelDropBehaviour(Place at) : base("Drops", at)
    {
        Add(m_textDrops);
        UpdateDrop(Manager.DropsGet);
    }

    public void UpdateDrop(int drops) => m_textDrops.Count = drops;
}

/// <summary>A jar for each maze: pale until its water is there.</summary>
sealed class JarBehaviour(FoundRow row, int level) : Component
{
    public bool IsFull => row.Has(level);

    protected override void OnCreated()
    {
        Manager.OnLevelChange += Fill;
        Fill(Manager.LevelToPlay);
    }

    protected override void OnDisabled() => Manager.OnLevelChange -= Fill;

    void Fill(int next)
    {
        if (level < next) row.Find(level);
    }
}

static class Hud
{
    const float JarHeight = 74;

    /// <summary>Beside the arrows.</summary>
    static readonly Place Signs = Place.Bottom(74, 110);

    public static Canvas Build(SteerCross cross, Label level, PanelDropBehaviour drops, int mazes, Action help, Func<Vector2> wayToGo, WolfGotYouController wolf, Func<bool> wolfWalks)
    {
        var steering = new SceneObject("Cross", at: SteerCross.Corner) { cross };
        var jars = new FoundRow(Enumerable.Repeat(Ui.Centred(Pictures.FullJar, JarHeight), mazes), Place.Top(56), apart: 72);
        return new Canvas("Hud")
        {
            steering, Arrows.HowTo(steering, wayToGo),
            TopRow.Pause("Game"),
            new SceneObject("Help button", at: Place.TopLeft(166, 58)) { new RoundButton(Icon.Help, Plum, help, radius: 44) },
            drops, new Prop(Pictures.JarPlate, at: Place.Top(54)), jars, new SceneObject("Jars") { Enumerable.Range(0, mazes).Select(i => new SceneObject("Jar") { new JarBehaviour(jars, i) }) },
            new SceneObject("Level", at: Place.TopLeft(310, 122)) { new Image(Pictures.LevelPlate), level },
            new SceneObject("Walk", active: Manager.LevelToPlay == 0) { new SpokenText(Texts.Get("walk")) { Delay = 1 } }, new FirstSight(Texts.Get("hide"), Animals.Wolf.Head, wolfWalks, Signs),
            new SceneObject("Wolf's screen") { wolf, wolf.CanvasWolf },
        };
    }
}
