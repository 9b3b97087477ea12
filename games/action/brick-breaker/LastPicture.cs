namespace Kelmo.Games.NaufragioDePaulo1;

/// <summary>On the empty deck Paul thanks God and shares the bread. Or the cheese is adrift, and a mouse has found it.</summary>
static class LastPicture
{
    const float Ground = -322;

    static readonly Figure paul = Cast.Paul with { InRight = Held.Bread, Stance = Pose.Hold, Mood = Mood.Laugh };

    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.Deck),
        new Person(Cast.Julius with { Mood = Mood.Laugh }, at: (-470, Ground + 56), scale: 1.55f, Gesture.Cheer),
        new Person(Cast.Sailor with { InRight = Held.Bread, Stance = Pose.Hold, Mood = Mood.Laugh }, at: (-245, Ground + 20), scale: 1.6f, facesLeft: false),
        new Person(paul, at: (20, Ground), scale: 1.9f, facesLeft: false),
        new Person(Cast.Captain with { InRight = Held.Bread, Mood = Mood.Laugh }, at: (275, Ground + 20), scale: 1.6f),
        new SceneObject("Mouse", at: (212, Ground - 16), scale: 1.6f) { Animals.Mouse.View(flip: true) },
        new Prop(Pictures.Cheese, at: (132, Ground + 12), scale: 1));

    /// <summary>Seen first; then the child leads on to the party.</summary>
    public static void WithWords(Scene scene)
    {
        Build(scene);
        var menu = new NP1_StartEndGame();
        var sign = new SpokenSign();
        scene.Add(new Canvas
        {
            menu, sign, new WhenShown(() => sign.Show(Texts.Get("victory"))), TopRow.Home(menu.QuitGame),
            new SceneObject("On", WayOn.Corner) { new PopIn(2), new WayOn(menu.FinishGame, at: default) },
        });
    }

    /// <summary>What three lost cheeses look like.</summary>
    public static Why Adrift => new(Why.Hearts,
        new Prop(Pictures.OpenSea),
        new SceneObject("Plate", at: (225, -28))
        {
            new Sway(5, 2), new Prop(Pictures.Plate), new SceneObject("Mouse", at: (0, 4), scale: 1.15f) { Animals.Mouse.View(flip: true) },
        },
        new SceneObject("Cheese", at: (70, -52)) { new Sway(12, 1.7f), new Prop(Pictures.BittenCheese, scale: 1.3f) },
        new SceneObject("Sea", at: (0, -112)) { new Wallpaper(Pictures.Slops, 640, 90) { Speed = new Vector2(-24, 0) } });
}
