namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>The owner has laid one coin into each hand, also into the last one's. All shadows are equally long.</summary>
static class LastPicture
{
    static readonly Figure[] workers = [.. new[] { Cast.EarlyWorker, Cast.NoonWorker, Cast.HiredMan, Cast.LateWorker }.Select(who => who with { Mood = Mood.Laugh, InRight = pen => pen.At(0, -30, 0.62f, () => Things.SilverCoin(pen)), Stance = Pose.Hold })];

    public static void Build(Scene scene) => scene.Add(
    [
        Yard.Land(),
        .. workers.Select((_, i) => new Prop(Pictures.LongShadow, at: (X(i), -262))), new Prop(Pictures.LongShadow, at: (-470, -262)),
        new Person(Cast.VineyardOwner, at: (-470, -260), scale: 1.45f, Gesture.Wave),
        .. workers.Select((who, i) => new Person(who, at: (X(i), -260), scale: 1.35f, facesLeft: true)),
        Yard.Leaves(),
    ]);

    /// <summary>Seen first, before the child leads on to the party.</summary>
    public static void WithTitle(Scene scene)
    {
        Build(scene);
        var title = new SceneObject("Title", at: Place.Top(84)) { new Label(Texts.Get("victory"), Ui.Title(56) with { Width = 1100, Lines = 1 }), new SpokenText(Texts.Get("victory")) };
        title.Alpha = 0;
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Sounds.Music("victory")) }, new Canvas { title, new PartyAfter(seconds: 3, byItself: false) });
        title.FadeTo(1, 3);
    }

    static float X(int number) => -235 + number * 185;
}
