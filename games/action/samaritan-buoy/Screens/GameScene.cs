/*
 * Puts together the scene in which the game is played. The constructor makes the parts that must
 * know each other and gives them to GameController; All then sets them into the scene from back to
 * front. What they share is the water's speed, which the other two rows follow in each frame, and
 * Rain, which falls from 1 to 0 as animals are saved. Sky, rain, its sound and the drops on the
 * glass ask for Rain anew through functions, so nobody has to tell them of a rescue.
 */
namespace Kelmo.Games.OBomSamaritano;

/// <summary>The river, whom it carries away, and Kiro over it.</summary>
sealed class GameScene
{
    static readonly Template drop = new(() => new Prop(Pictures.Drop, scale: River.Pixel, name: "Drop", order: 850)
    {
        new SinkBehavior { m_sinkSpeed = Chance.Between(1.2f, 2.6f) },
    });

    readonly Bank bank = new();
    readonly SceneObject swimmers = new("Swimmers"), wolvesComing = new("Screen Text", at: (0, 318)) { new Label(Texts.Get("wolves"), Ui.Title(50)) };
    /// <summary>
    /// The two rows that start at 0 get their speed from FlowTogether: with the water at 1.4 they
    /// run at 0.84 and 1.96. To change the flow, set the speed of water alone.
    /// </summary>
    readonly Wrap water = River.Runs(1.4f), slow = River.Runs(0), quick = River.Runs(0);
    readonly BlackBars bars = new();
    readonly SpokenText voice = new("");
    readonly KiroBehavior kiro;
    readonly GameController game;

    GameScene()
    {
        wolvesComing.Alpha = 0;
        // Starts out of sight, beyond the right edge of the screen.
        kiro = Hero.Kiro(x: 14, bank);
        game = new()
        {
            m_kiroScript = kiro, River = swimmers, m_water = water, m_blackBars = bars, m_screenText = wolvesComing, Voice = voice,
            m_sheepTemplate = Hero.Swimmer(Pictures.Sheep),
            m_purpleWolfTemplate = Hero.Swimmer(Pictures.PurpleWolf), m_yellowWolfTemplate = Hero.Swimmer(Pictures.YellowWolf),
            m_redWolfTemplate = Hero.Swimmer(Pictures.RedWolf),
        };
    }

    /// <summary>It clears up with each animal that is safe.</summary>
    float Rain => 1 - game.Saved / (float)GameController.All;

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = 5;
        scene.Add(new GameScene().All());
    }

    /// <summary>
    /// The order matters: the swimmers come after the far and middle waves and before the near
    /// ones, so that these hide their lower parts.
    /// </summary>
    SceneObject[] All() =>
    [
        new("Land", scale: River.Pixel) { new Fading(() => 1 - Rain, River.InRain, River.InSun) },
        new("Bank") { bank },
        .. River.Behind(slow, water), River.Bridge, swimmers, River.Before(quick), kiro.Object,
        new Foreground(Front.Reeds, Corner.Left, size: 0.66f, scale: River.Pixel), new Foreground(Front.Reeds, Corner.Right, size: 0.55f, scale: River.Pixel),
        Weather.Rain(() => Rain, River.Pixel),
        new("Glass") { new RunningDrops(drop, () => Rain) },
        new Canvas("Frame")
        {
            new SceneObject("Game") { game, voice, new EachFrame(FlowTogether), Sound() },
            new SceneObject("Black Bars") { bars, Bar(1), Bar(-1) },
            wolvesComing, TopRow.Pause("Level1"),
        },
    ];

    /// <summary>What is farther away runs more slowly.</summary>
    void FlowTogether() => (slow.m_moveSpeed, quick.m_moveSpeed) = (0.6f * water.m_moveSpeed, 1.4f * water.m_moveSpeed);

    SceneObject Sound() => new("Sound")
    {
        new BackgroundMusic(MenuScene.Music), new WeatherSound(() => 0.6f * Rain), new SoundWhile(Sounds.Effect("river"), () => true) { Volume = 0.3f },
        new SoundWhile(Sounds.Effect("step"), () => kiro.IsWalking) { Volume = 0.3f },
    };

    /// <summary>
    /// 80 high around 320, a bar covers 280 to 360 above or below the middle.
    /// </summary>
    static Prop Bar(int side) => new(Pen.Draw(pen => pen.Mark(Shape.Box(-700, -40, 1400, 80, 0), Cocoa)), at: (0, side * 320));

    /// <summary>As long as it rains, now and then a drop runs down in front of everything.</summary>
    sealed class RunningDrops(Template drop, Func<float> rain) : Component
    {
        /// <summary>
        /// SinkBehavior has no end, so a drop is destroyed after 9 seconds; the slowest has then
        /// sunk 1.2 * 9 = 10.8 units.
        /// </summary>
        const float Every = 0.8f, Lasts = 9;

        protected override void OnFirstFrame() => Object.Every(Every, () =>
        {
            // At full rain a drop comes every 0.8 seconds; with half of the animals safe, about
            // every second one is left out.
            if (Chance.Between(0f, 1f) > rain()) return;
            SceneObject one = drop.Copy(Object, at: new Vector2(Steps.XAt(Chance.Between(0f, 1f)), Camera.HalfHeight + 1));
            one.Later(Lasts, one.Destroy);
        });
    }
}
