/*
 * Puts the playing scene together: the constructor makes the town, the game and the keys, and All
 * lays them out with helpers, clock and panels. A tap on a lamp goes through Open to the game,
 * which the keys and the pointing hands then ask for its state.
 */
namespace Kelmo.Games.SermaoDaMontanha;

/// <summary>The town with its lamps, the house of the open word, and the stones to spell with.</summary>
sealed class GameScene
{
    public static readonly AudioClip Music = Sounds.Music("lullaby", new Dress(Shift: 3, Pace: 1, Lead: "vibes"));

    /// <summary>
    /// Feeds both the label's first text, 10 * 60 = 600 seconds, and the clock that counts, so the
    /// two agree at the start.
    /// </summary>
    const int Minutes = 10;

    readonly Town town;
    readonly SceneObject desk = new("Desk", order: 2);
    readonly Person child = new(Cast.Children[0], at: (0, -590), scale: 2.4f, Gesture.Point) { new PopIn(seconds: 0.3f) };
    readonly Label time = new(ClockText.Long(Minutes * 60), Plate.Style);
    readonly SDM_GameController game;
    readonly SDM_KeyboardControl keys;

    GameScene()
    {
        // The town gets Open before there is a game. That works because Open reads the field only
        // when a lamp is tapped. The keys need the game, so they come last.
        town = new(at: (0, -40), scale: 1.08f, tapped: Open);
        game = new(SDM_WordCode.Of(Board.OfWeek.Now), town, desk) { GameOverScreen = Lost() };
        keys = new(game);
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    /// <summary>
    /// The two helpers for the stones exclude each other: one runs while IsLed holds, the other
    /// only while it doesn't.
    /// </summary>
    SceneObject[] All() =>
    [
        new("Music") { new BackgroundMusic(Music) },
        new Prop(Pictures.Sky),
        new Canvas
        {
            town, new Prop(Pictures.Ground, at: (0, -52)),
            child, new SceneObject("Who asks") { new EachFrame(() => child.Active = game.IsFree), new SpokenText(Texts.Get("choose")) },
            new SceneObject("Game") { game }, desk, keys,
            new SceneObject("Which lamp", order: 5) { new IdleHelp(ShowLamp) { Runs = () => game is { IsPlaying: true, IsFree: true } } },
            new SceneObject("Which stone", order: 5)
            {
                new IdleHelp(ShowStone, first: 2.5f, patience: 4) { Runs = IsLed },
                new Stuck(() => game.Row?.Boxes.Count(box => box.IsRight) ?? 0, () => game.Open is not null),
            },
            new SceneObject("Which stones", order: 5) { IdleHelp.HowToChoose(keys.Choices, () => game.Open is not null && !IsLed(), first: 6) },
            TopRow.Pause("Game"), Clock(),
            new SceneObject("Panels", order: 20) { game.GameOverScreen },
        },
    ];

    void Open(int number) => game.OpenHint(number);

    /// <summary>
    /// Next counts from 1 and the list from 0, so lamp 1 is Lamps[0].
    /// </summary>
    PointingHand ShowLamp() => new(town.Lamps[game.Next - 1].WorldPosition + new Vector2(0, StreetLamp.Height + 18));

    /// <summary>The first word is copied. Whoever has lost, or doesn't get on, is led through all of them.</summary>
    bool IsLed() => game.Open is not null && (!game.HasLit || Led.HasLost);

    PointingHand ShowStone() => new(keys.NextKey.WorldPosition);

    Plate Clock()
    {
        Plate clock = TopRow.Clock(time);
        clock.Add(new SDM_Clock(game) { m_initialMinutes = Minutes });
        return clock;
    }

    static EndPanel Lost() =>
        new(Texts.Get("lost"), Texts.Get("lost.text"), again: () => Scenes.Load("Game"), leave: () => Scenes.Load("Menu"), why: LastPicture.StillDark());
}
