namespace Settings;

/// <summary>
/// What the scenes of a drawing game have in common: which of the week's drawings was chosen, and the music. It lives from
/// the first scene until the game is left, whichever way.
/// </summary>
public sealed class GameStatus : Component
{
    static readonly PerRun<GameStatus?> first = new();

    public readonly GameSettings settings = new();

    public static GameStatus? instance => first.Value.Alive() ? first.Value : null;

    /// <summary>Which of the week's drawings, from 0. Until the child has chosen, the one in the middle.</summary>
    public int SelectedTheme { get; set; } = 1;

    /// <summary>The menu was entered from a drawing.</summary>
    public bool LoadedFromScene { get; set; }

    /// <summary>That drawing was a free one.</summary>
    public bool AdvancedScene { get; set; }

    public void DestroyMe() => Object.Destroy();

    protected override void OnCreated()
    {
        if (instance is not null)
        {
            DestroyMe();
            return;
        }
        first.Value = this;
        Scenes.Keep(Object);
        Scenes.Loaded += EndWithGame;
        World.Current.FocusChanged += StandStill;
    }

    protected override void OnDestroyed()
    {
        if (first.Value != this) return;
        Scenes.Loaded -= EndWithGame;
        World.Current.FocusChanged -= StandStill;
        Time.Scale = 1;
    }

    /// <summary>Nothing goes on while the family looks at another program.</summary>
    static void StandStill(bool hasFocus) => Time.Scale = hasFocus ? 1 : 0;

    void EndWithGame(Scene scene, bool added)
    {
        if (World.Current.Scenes.Game?.Names.Contains(Painting.FabricaMain.Name) != true) DestroyMe();       // not on the way to the other drawing game
    }
}
