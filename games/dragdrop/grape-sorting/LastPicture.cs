namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>The barrels are full, and each hand got the same golden coin, also the last one's. All shadows are equally long.</summary>
static class LastPicture
{
    const float Ground = -285, Owner = -70;

    static readonly (Figure Who, float X)[] workers = [(Cast.EarlyWorker, -530), (Cast.NoonWorker, -310), (Cast.HiredMan, 175), (Cast.LateWorker, 390)];

    public static void Build(Scene scene) => scene.Add(
    [
        Yard.Land(),
        .. new[] { 0, 1, 2, 0 }.Select((kind, i) => new Prop(Kind.All[kind].Barrel, at: (i * 236 - 420, -165), scale: 0.85f)),
        .. workers.Select(it => it.X).Append(Owner).Select(x => new Prop(Pictures.LongShadow, at: (x, Ground))),
        .. workers.Select(it => new Person(it.Who with { Mood = Mood.Laugh, InRight = pen => pen.At(0, -18, 0.7f, () => Things.Coin(pen)) },
            at: (it.X, Ground), scale: 1.3f, Gesture.Cheer)),
        new Person(Cast.VineyardOwner with { Mood = Mood.Laugh }, at: (Owner, Ground - 15), scale: 1.6f, Gesture.Wave),
        Yard.Leaves(),
    ]);

    /// <summary>Seen first, before the child leads on to the party.</summary>
    public static void WithTitle(Scene scene)
    {
        Build(scene);
        var title = new SceneObject("Title", at: Place.Top(84))
        {
            new Label(Texts.Get("victory"), Ui.Title(56) with { Width = 1100, Lines = 1 }), new SpokenText(Texts.Get("victory")),
        };
        title.Alpha = 0;
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Sounds.Music("victory")) }, new Canvas { title, new PartyAfter(seconds: 3, byItself: false) });
        title.FadeTo(1, 3);
    }
}
