namespace Kelmo.Games.LoavesAndFishes;

/// <summary>The baskets in the grass, and on the right Jesus with the one that is to be filled.</summary>
static class GameScene
{
    public static void Build(Scene scene)
    {
        PMP_GameManager game = PMP_GameManager.Instance;
        var timer = new Label("", Plate.Style);
        SceneObject baskets = new("Baskets");
        var grid = new PMP_SetCards();
        baskets.Add(grid);
        Person[] hungry = Shore.Hungry();
        Person boy = new(Cast.BoyWithLunch, at: (150, -96), scale: 0.95f, also: [Gesture.Hop, Gesture.Oops, Gesture.Cheer]);
        var big = new BigBasket();
        var play = new PMP_Gameplay
        {
            Grid = grid, sign = big, hungry = hungry, vidaDisplay = TopRow.Hearts(PMP_GameManager.AllLives), timer = timer, Descricao = new PicturePanel("Says", () => { }),
            MemorizarPeixe = Lesson.Build(Kind.Fish), MemorizarPao = Lesson.Build(Kind.Bread), boy = boy.View,
            posNivel = new EndPanel(Texts.Get("won"), Texts.Get("won.text"), next: game.nextLevel, shows: LastPicture.Filled(game.indice + 1)),
            semVidas = Lost("lives", LastPicture.Taken()), semTempo = Lost("time", LastPicture.StillClosed()),
        };
        scene.Add(
            new SceneObject("Waves") { new SoundWhile(Sounds.Effect("waves"), () => true) { Volume = 0.35f } },
            new Prop(Shore.Land), new SceneObject("Hungry") { hungry }, boy, big, baskets,
            new SceneObject("Help", order: 5) { IdleHelp.HowToChoose(baskets.Children.Where(it => it.Find<PMP_Cards>() is { hideNumber: true }), runs: () => game.isPlaying) },
            new Canvas
            {
                play, TopRow.Pause(play.PauseGame), play.vidaDisplay, TopRow.Clock(timer),
                new SceneObject("Panels", order: 2) { play.Descricao, play.MemorizarPeixe, play.MemorizarPao, play.posNivel, play.semVidas, play.semTempo, play.MakePausePanel() },
            });

        EndPanel Lost(string term, Why why) => new(Texts.Get(term), Texts.Get(term + ".text"), again: game.RestartGame, leave: game.GoToMenu, why: why);
    }
}
