/*
 * Builds what lies over the maze: steering, buttons, drop count, level number, a row of jars and
 * the wolf's screen. Hud takes its parts from a GameManager whose levels, labels and wolf
 * controller must already be set. The jars follow Manager.OnLevelChange by themselves, while the
 * drop count changes when UpdateDrop is called. Two spoken hints share the flag hasSaidWalk, which
 * keeps the second from starting during the first.
 */
namespace Labirinto;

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
        // The event tells only of later changes, so the current level is filled in right after.
        // Manager outlives the scene, and without the removal in OnDisabled its event would go on
        // calling jars that are gone.
        Manager.OnLevelChange += Fill;
        Fill(Manager.LevelToPlay);
    }

    protected override void OnDisabled() => Manager.OnLevelChange -= Fill;

    void Fill(int next)
    {
        // The level to play is itself still unsolved: with 2 to play, jars 0 and 1 are full and
        // jar 2 stays pale. Lower jars are found again at each change.
        if (level < next) row.Find(level);
    }
}

/// <summary>Arrows, drops, jars and the maze's number, and what is said of them.</summary>
sealed class Hud
{
    const float JarHeight = 74;

    readonly GameManager game;
    readonly SceneObject[] steering;
    readonly FoundRow jars;
    readonly SpokenText walk = new(Texts.Get("walk")) { Delay = 0.6f };
    /// <summary>
    /// From the second maze on this starts out true, so the walking hint stays hidden and the one
    /// about hiding needn't wait for it.
    /// </summary>
    bool hasSaidWalk = Manager.LevelToPlay > 0;

    /// <param name="wolfWalks">Then it is told how one hides.</param>
    Hud(GameManager game, SceneObject[] steering, Func<bool> wolfWalks)
    {
        (this.game, this.steering) = (game, steering);
        jars = new(Enumerable.Repeat(Ui.Centred(Pictures.FullJar, JarHeight), game.m_levels.Count), Place.Top(56), apart: 72);
        Hide = new(Texts.Get("hide"), Animals.Wolf.Head, () => hasSaidWalk && wolfWalks(), Place.Bottom(74, 110));
    }

    FirstSight Hide { get; }

    public static Canvas Build(GameManager game, SceneObject[] steering, Func<bool> wolfWalks) => new Hud(game, steering, wolfWalks).All();

    Canvas All() => new("Hud")
    {
        steering,
        TopRow.Pause("Game"),
        new SceneObject("Help button", at: Place.TopLeft(166, 58)) { new RoundButton(Icon.Help, Plum, game.OnDoubtClick, radius: 44) },
        game.m_dropHud,
        new Prop(Pictures.JarPlate, at: Place.Top(54)), jars,
        new SceneObject("Jars") { game.m_levels.Select((_, i) => new SceneObject("Jar") { new JarBehaviour(jars, i) }) },
        new SceneObject("Level", at: Place.TopLeft(310, 122)) { new Image(Pictures.LevelPlate), game.m_levelText },
        Walk(), Hide,
        new SceneObject("Wolf's screen") { game.Wolf, game.Wolf.CanvasWolf },
    };

    /// <summary>In the first maze. The next explanation waits until it is said.</summary>
    SceneObject Walk()
    {
        SceneObject said = new("Walk", active: !hasSaidWalk) { walk };
        // The flag turns only after the pause before the voice and the length of the speech have
        // both passed.
        said.Add(new WhenShown(() => said.Later(walk.Delay + walk.Seconds, () => hasSaidWalk = true)));
        return said;
    }
}
