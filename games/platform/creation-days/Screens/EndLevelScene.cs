namespace Kelmo.Games.ACriacao2;

/// <summary>The day is done: the child looks at it as long as it likes.</summary>
static class EndLevelScene
{
    static readonly AudioClip cheer = Sounds.Effect("level-up");

    public static void Build(Scene scene)
    {
        var sign = new SpokenSign();
        scene.Add(new Canvas("Good")
        {
            new WhenShown(() => sign.Show(Texts.Get("good"))),
            new PlayAtStart(cheer),
            sign,
            TopRow.Home(),
            new WayOn(() => AC2_GameController.Instance?.NextLevel(), WayOn.Corner),
        });
    }
}
