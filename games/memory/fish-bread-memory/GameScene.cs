/*
 * Puts the playing scene together: the shore, the hungry people, the big basket, the grid of small
 * ones, the top row and the panels. The constructor first makes PMP_Gameplay and hands it the
 * parts it works with; All then places those same objects in the scene, so what the gameplay
 * changes is what the child sees. Progress and lives live in the shared game manager, which must
 * exist before this scene is built.
 */
namespace Kelmo.Games.LoavesAndFishes;

/// <summary>The baskets in the grass, and on the right Jesus with the one that is to be filled.</summary>
sealed class GameScene
{
    readonly PMP_GameManager game = PMP_GameManager.Instance;
    readonly SceneObject baskets = new("Baskets");
    readonly Person[] hungry = Shore.Hungry();
    readonly Person boy = new(Cast.BoyWithLunch, at: (150, -96), scale: 0.95f, also: [Gesture.Hop, Gesture.Oops, Gesture.Cheer]);
    readonly BigBasket big = new();
    readonly HeartRow hearts = TopRow.Hearts(PMP_GameManager.AllLives);
    readonly Label timer = new("", Plate.Style);
    readonly PMP_Gameplay play;

    GameScene()
    {
        var grid = new PMP_SetCards();
        baskets.Add(grid);
        play = new()
        {
            Grid = grid, sign = big, hungry = hungry, boy = boy.View, vidaDisplay = hearts, timer = timer,
            Descricao = new PicturePanel("Says", () => { }), MemorizarPeixe = Lesson.Build(Kind.Fish), MemorizarPao = Lesson.Build(Kind.Bread),
            posNivel = new EndPanel(Texts.Get("won"), Texts.Get("won.text"), next: game.nextLevel, shows: LastPicture.Filled(game.indice + 1)),
            semVidas = Lost("lives", LastPicture.Taken()), semTempo = Lost("time", LastPicture.StillClosed()),
        };
    }

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        new SceneObject("Waves") { new SoundWhile(Sounds.Effect("waves"), () => true) { Volume = 0.35f } },
        new Prop(Shore.Land), new SceneObject("Hungry") { hungry }, boy, big, baskets,
        new SceneObject("Help", order: 5)
        {
            IdleHelp.HowToChoose(Shut(), runs: () => game.isPlaying, right: () => Shut().FirstOrDefault(IsWanted)),
        },
        new Canvas
        {
            play, TopRow.Pause(play.PauseGame), hearts, TopRow.Clock(timer),
            new SceneObject("Panels", order: 2)
            {
                play.Descricao, play.MemorizarPeixe, play.MemorizarPao, play.posNivel, play.semVidas, play.semTempo, play.MakePausePanel(),
            },
        },
    ];

    /// <summary>
    /// The filter runs anew whenever the result is walked through, so a basket opened in the
    /// meantime drops out by itself.
    /// </summary>
    IEnumerable<SceneObject> Shut() => baskets.Children.Where(it => it.Find<PMP_Cards>() is { hideNumber: true });

    /// <summary>
    /// Only for baskets that came through Shut, which has already made sure that there is a card in
    /// them.
    /// </summary>
    bool IsWanted(SceneObject basket) => basket.Find<PMP_Cards>()!.id == play.Wanted;

    /// <summary>
    /// One term names both texts: "time" gives the title, and "time.text" what stands below it.
    /// </summary>
    EndPanel Lost(string term, Why why) => new(Texts.Get(term), Texts.Get(term + ".text"), again: game.RestartGame, leave: game.GoToMenu, why: why);
}
