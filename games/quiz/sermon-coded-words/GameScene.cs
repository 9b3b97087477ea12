namespace Kelmo.Games.SermaoDaMontanha;

/// <summary>The town with its lamps, the house of the open word, and the stones to spell with.</summary>
static class GameScene
{
    public static readonly AudioClip Music = Sounds.Music("lullaby", new Dress(Shift: 3, Pace: 1, Lead: "vibes"));

    const int Minutes = 10;

    public static void Build(Scene scene)
    {
        SDM_GameController game = null!;
        var town = new Town(at: (0, -40), scale: 1.08f, tapped: number => game.OpenHint(number));
        var desk = new SceneObject("Desk", order: 2);
        game = new SDM_GameController(SDM_WordCode.Of(Board.OfWeek.Now), town, desk)
        {
            GameOverScreen = new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: () => Scenes.Load("Game"), leave: () => Scenes.Load("Menu"), why: LastPicture.StillDark()),
        };
        var keys = new SDM_KeyboardControl(game);
        var time = new Label(ClockText.Long(Minutes * 60), Plate.Style);
        Plate clock = TopRow.Clock(time);
        clock.Add(new SDM_Clock(game) { m_initialMinutes = Minutes });
        var child = new Person(Cast.Children[0], at: (0, -590), scale: 2.4f, Gesture.Point) { new PopIn(seconds: 0.3f) };
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Music) }, new Prop(Pictures.Sky));
        scene.Add(new Canvas
        {
            town, new Prop(Pictures.Ground, at: (0, -52)),
            child, new SceneObject("Who asks") { new EachFrame(() => child.Active = game.IsFree) },
            new SceneObject("Game") { game }, desk, keys,
            new SceneObject("Which lamp", order: 5) { new IdleHelp(() => new PointingHand(town.Lamps[game.Next - 1].WorldPosition + new Vector2(0, StreetLamp.Height + 18))) { Runs = () => game is { IsPlaying: true, Open: null } } },
            new SceneObject("Which stone", order: 5) { new IdleHelp(() => new PointingHand(keys.NextKey!.WorldPosition), first: 2.5f, patience: 4) { Runs = () => game is { Open: not null, Mistakes: 0, HasLit: false } && keys.NextKey is not null } },
            TopRow.Pause("Game"), clock,
            new SceneObject("Panels", order: 20) { game.GameOverScreen },
        });
    }
}
