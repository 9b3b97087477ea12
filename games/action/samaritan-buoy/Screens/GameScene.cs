namespace Kelmo.Games.OBomSamaritano;

/// <summary>The river, whom it carries away, and Kiro over it.</summary>
static class GameScene
{
    static readonly Template drop = new(() => new Prop(Pictures.Drop, scale: River.Pixel, name: "Drop", order: 850) { new SinkBehavior { m_sinkSpeed = Chance.Between(1.2f, 2.6f) } });

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = 5;
        var bank = new Bank();
        KiroBehavior kiro = Hero.Kiro(x: 14, bank);
        Wrap water = River.Runs(1.4f), slow = River.Runs(0), quick = River.Runs(0);
        var bars = new BlackBars();
        SceneObject swimmers = new("Swimmers"), text = new("Screen Text", at: (0, 318)) { new Label(Texts.Get("wolves"), Ui.Title(50)) };
        text.Alpha = 0;
        var voice = new SpokenText("");
        var game = new GameController
        {
            m_kiroScript = kiro, m_sheepTemplate = Hero.Swimmer(Pictures.Sheep),
            m_purpleWolfTemplate = Hero.Swimmer(Pictures.PurpleWolf), m_yellowWolfTemplate = Hero.Swimmer(Pictures.YellowWolf), m_redWolfTemplate = Hero.Swimmer(Pictures.RedWolf),
            m_blackBars = bars, m_water = water, m_screenText = text, Voice = voice, River = swimmers,
        };
        float Rain() => 1 - game.Saved / (float)GameController.All;
        scene.Add(
        [
            new SceneObject("Land", scale: River.Pixel) { new Fading(() => 1 - Rain(), River.InRain, River.InSun) },
            new SceneObject("Bank") { bank }, .. River.Behind(slow, water), River.Bridge, swimmers, River.Before(quick), kiro.Object,
            new Foreground(Front.Reeds, Corner.Left, size: 0.66f, scale: River.Pixel), new Foreground(Front.Reeds, Corner.Right, size: 0.55f, scale: River.Pixel),
            Weather.Rain(Rain, River.Pixel),
            new SceneObject("Glass") { new RunningDrops(drop, Rain) },
            new Canvas("Frame")
            {
                new SceneObject("Game")
                {
                    game, voice, new EachFrame(() => (slow.m_moveSpeed, quick.m_moveSpeed) = (0.6f * water.m_moveSpeed, 1.4f * water.m_moveSpeed)),
                    new BackgroundMusic(MenuScene.Music), new WeatherSound(() => 0.6f * Rain()), new SoundWhile(Sounds.Effect("river"), () => true) { Volume = 0.3f },
                },
                new SceneObject("Black Bars") { bars, Bar(1), Bar(-1) },
                text, TopRow.Pause("Level1"),
            },
        ]);
    }

    static Prop Bar(int side) => new(Pen.Draw(pen => pen.Mark(Shape.Box(-700, -40, 1400, 80, 0), Cocoa)), at: (0, side * 320));

    /// <summary>As long as it rains, now and then a drop runs down in front of everything.</summary>
    sealed class RunningDrops(Template drop, Func<float> rain) : Component
    {
        const float Every = 0.8f, Lasts = 9;

        protected override void OnFirstFrame() => Object.Every(Every, () =>
        {
            if (Chance.Between(0f, 1f) > rain()) return;
            SceneObject one = drop.Copy(Object, at: new Vector2(Steps.XAt(Chance.Between(0f, 1f)), Camera.HalfHeight + 1));
            one.Later(Lasts, one.Destroy);
        });
    }
}
