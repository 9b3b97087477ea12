namespace Kelmo.Games.TransfiguracaoJesus1;

/// <summary>The window between its two shelves; the three friends in front look on, and the colours wander over them.</summary>
static class GameScene
{
    const float Feet = -452;

    public static void Build(Scene scene)
    {
        var voice = new SpokenText(Texts.Get("fit"));
        var time = new Label(ClockText.Long(TJ1_GameController.Minutes * 60), Plate.Style);
        var warmth = new Prop(Pictures.Warmth);
        var light = new ColouredLight(warmth);
        var window = new Window(light.Let);
        Person[] friends = [new(Hut.Peter, at: (-130, Feet), scale: 1.12f), new(Hut.James, at: (0, Feet), scale: 1.12f), new(Hut.John, at: (130, Feet), scale: 1.18f)];
        var game = new TJ1_GameController
        {
            m_finalImage = window.Whole, LayOut = window.LayOut,
            OnWhole = () =>
            {
                voice.Text = Texts.Get("whole");
                foreach (Person friend in friends) friend.View.Do(Gesture.Cheer);
            },
        };
        SceneObject clock = TopRow.Clock(time);
        clock.Add(game);
        scene.Add(
            new SceneObject("Sound") { voice, new BackgroundMusic(Hut.Music) },
            new Prop(Pictures.Room), warmth,
            InTheShade(Pictures.Boots, (-318, -338), 0.9f), InTheShade(Pictures.Hat, (322, -332), 0.72f),
            Hut.Candles(),
            new SceneObject("Friends") { friends }, light,
            new SceneObject("Dust", at: (0, -290)) { Particles.Sparkle(new(740, 120), 9, Pictures.Dust) },
            window,
            new SceneObject("Help", order: 5) { IdleHelp.HowToDrag(window.Pieces, window.Slots, () => game.IsPlaying) },
            new Canvas { TopRow.Pause("Game"), clock });
    }

    /// <summary>What only lies about is dark, so that nobody takes it for a piece.</summary>
    static SceneObject InTheShade(Picture thing, Place at, float scale) => new("Thing", at, scale) { new Image(thing) { Tint = Mix(Plum, Lilac, 0.75f) } };
}
