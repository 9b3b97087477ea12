namespace Kelmo.Games.OBomPastor2;

static class FinalScene
{
    static readonly AudioClip music = Sounds.Music("victory", new Dress(Lead: "ney"));

    public static void Build(Scene scene)
    {
        var white = new Cover(isClosed: true);
        var final = new OBP2_FinalManager { m_whiteImage = white, m_finalTheme = music };
        LastPicture.Build(scene);
        string words = Texts.Get("final");
        scene.Add(new Canvas
        {
            final,
            new SceneObject("Words", at: Place.Top(84))
            {
                new Label(words, Ui.Title(44) with { Width = 1100, Lines = 2 }), new SpokenText(words) { Delay = 1 },
            },
            new WayOn(final.OnContinueClicked, WayOn.Corner),
            TopRow.Home(),
            white,
        });
    }
}
