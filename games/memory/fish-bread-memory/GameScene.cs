namespace Kelmo.Games.LoavesAndFishes;

/// <summary>The baskets on the pier, the boy on the left, a boat on the right.</summary>
static class GameScene
{
    public static void Build(Scene scene)
    {
        PMP_GameManager game = PMP_GameManager.Instance;
        var timer = new Label("", Plate.Style);
        SceneObject baskets = new("Baskets");
        var grid = new PMP_SetCards();
        baskets.Add(grid);
        Person boy = new(Cast.BoyWithLunch, Pier.Boy, Pier.BoysSize, also: [Gesture.Hop, Gesture.Oops, Gesture.Cheer]);
        var thought = new Thought(at: Pier.Boy + new Vector2(-6, 348));
        var play = new PMP_Gameplay
        {
            Grid = grid, sign = new WantedSign(Place.Top(80, x: 50)), thought = thought, vidaDisplay = TopRow.Hearts(PMP_GameManager.AllLives), timer = timer, Descricao = new PicturePanel("Says", () => { }),
            MemorizarPeixe = Lesson.Build(Kind.Fish), MemorizarPao = Lesson.Build(Kind.Bread), boy = boy.View,
            posNivel = new EndPanel(Texts.Get("won"), Texts.Get("won.text"), next: game.nextLevel, shows: LastPicture.Filled(game.indice + 1)),
            semVidas = Lost("lives", LastPicture.Taken()), semTempo = Lost("time", LastPicture.StillClosed()),
        };
        scene.Add(
            new SceneObject("Waves") { new SoundWhile(Sounds.Effect("waves"), () => true) { Volume = 0.35f } },
            Pier.View(), baskets, boy, thought, Pier.Bow(),
            new SceneObject("Help", order: 5) { IdleHelp.HowToChoose(baskets.Children.Where(it => it.Find<PMP_Cards>() is { hideNumber: true }), runs: () => game.isPlaying) },
            new Canvas
            {
                play, TopRow.Pause(play.PauseGame), play.vidaDisplay, TopRow.Clock(timer), play.sign,
                new SceneObject("Panels", order: 2) { play.Descricao, play.MemorizarPeixe, play.MemorizarPao, play.posNivel, play.semVidas, play.semTempo, play.MakePausePanel() },
            });

        EndPanel Lost(string term, Why why) => new(Texts.Get(term), Texts.Get(term + ".text"), again: game.RestartGame, leave: game.GoToMenu, why: why);
    }
}
