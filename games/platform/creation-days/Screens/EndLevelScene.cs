namespace Kelmo.Games.ACriacao2;

/// <summary>The day is done: the child looks at it as long as it likes.</summary>
static class EndLevelScene
{
    /// <summary>The arrow comes where a thumb has just jumped.</summary>
    const float ArrowAfter = 1.5f;

    static readonly AudioClip cheer = Sounds.Effect("level-up");

    public static void Build(Scene scene)
    {
        var sign = new SpokenSign();
        var canvas = new Canvas("Good")
        {
            new PlayAtStart(cheer), sign, TopRow.Home(),
            new SceneObject("On", WayOn.Corner) { new PopIn(ArrowAfter), new WayOn(() => AC2_GameController.Instance?.NextLevel(), at: default) },
        };
        void Praise() => sign.Show(Texts.Get("good"));
        canvas.Add(new WhenShown(() => canvas.Later(AC2_HudDisplay.FlightSeconds, Praise)));         // the last coin is still flying there
        scene.Add(canvas);
    }
}
