/*
 * Puts the level together: Kiro with his rope, the waters, the swimmers' templates and the
 * GameController that is given them. Build() makes these parts first, since the controller needs
 * them, and fills the scene last, since land and rain ask the controller how many are saved. The
 * swimmers' object starts empty; GameController puts copies of the templates into it.
 */
using Engine.Physics;

namespace Kelmo.Games.OBomSamaritano;

/// <summary>The bridge, the river below it, and who swims there.</summary>
static class GameScene
{
    /// <summary>
    /// Kiro's object stands at height 3, so 3 + Feet is the deck. Change that 3 here, in Kiro() and
    /// in GameController together.
    /// </summary>
    const float Feet = River.Deck - 3, Tied = -2.2f;

    static readonly Template caught = new(() => new SceneObject("Caught", scale: River.Pixel, order: 5) { new PopIn(), new Label(Texts.Get("caught"), Ui.Title(54)) });

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = 5;
        KiroBehavior kiro = Kiro();
        Wrap water = River.NewWrap(1.4f), behind = River.NewWrap(0.8f), before = River.NewWrap(2);
        var bars = new BlackBars();
        SceneObject swimmers = new("Swimmers"), text = new("Screen Text", at: (0, 40)) { new Label(Texts.Get("wolves"), Ui.Title(60)) };
        // Hidden through the whole first level; Wolves() fades it in.
        text.Alpha = 0;
        var voice = new SpokenText("");
        var game = new GameController
        {
            m_kiroScript = kiro, m_sheepTemplate = Swimmer("Sheep", Pictures.Sheep), m_purpleWolfTemplate = Swimmer("Purple wolf", Pictures.PurpleWolf),
            m_yellowWolfTemplate = Swimmer("Yellow wolf", Pictures.YellowWolf), m_redWolfTemplate = Swimmer("Red wolf", Pictures.RedWolf),
            m_blackBars = bars, m_water = water, m_screenText = text, Voice = voice, River = swimmers,
        };
        // The share of the saved is divided as a float, because 3 / 6 in whole numbers would be 0.
        // After the sheep, land and rain both stand at 0.5.
        scene.Add(
            new SceneObject("Land", scale: River.Pixel) { new Fading(() => game.Saved / (float)GameController.All, River.Land.In(Daylight.Storm), River.Land) },
            River.Row("Far water", 0, -0.4f, behind, 0.6f),
            River.Row("Middle water", 1, -1.6f, water, 1),
            River.Bridge(),
            swimmers,
            River.Row("Water", 2, -2.75f, before, 1.4f),
            kiro.Object,
            Weather.Rain(() => 1 - game.Saved / (float)GameController.All, River.Pixel),
            new Canvas("Frame")
            {
                new SceneObject("Game") { game, voice },
                new SceneObject("Black Bars") { bars, Bar(1), Bar(-1) },
                text, TopRow.Pause("Level1"),
            });
    }

    static Prop Bar(int side) => new(Pen.Draw(pen => pen.Mark(Shape.Box(-700, -40, 1400, 80, 0), Cocoa)), at: (0, side * 320));

    static KiroBehavior Kiro()
    {
        var view = new FigureView(Cast.Kiro) { Also = Strides.All, FacesLeft = true };
        var look = new Image(Pictures.Buoy);
        var buoy = new Buoy { Look = look };
        // The ring hangs 0.55 + 2.2 + 0.85 = 3.6 below Kiro, at height -0.6. KiroBehavior lowers
        // the rope to -2.25, which brings the ring to -2.3, among the swimmers.
        var rope = new SceneObject("Rope", at: (0, -0.55f))
        {
            new SceneObject("Strand", at: (0, Tied), scale: River.Pixel) { new Rope { Tied = -Tied } },
            new SceneObject("Buoy", at: (0, Tied - 0.85f)) { new CircleCollider(0.45f) { IsSolid = false }, buoy, new SceneObject("Look", scale: River.Pixel) { look } },
        };
        var kiro = new KiroBehavior { m_rope = rope, m_buoyAnim = buoy, m_catchTemplate = caught };
        _ = new SceneObject("Kiro", at: (12, 3)) { kiro, new SceneObject("Figure", at: (0, Feet), scale: 1.35f * River.Pixel) { view, new Strides(view) }, rope };
        return kiro;
    }

    /// <summary>
    /// The kind is also the key to the ring's picture once the animal is caught. The layer is
    /// needed: KiroBehavior passes over contacts with any other.
    /// </summary>
    static Template Swimmer(string name, string kind) => new(() => new SceneObject(name, layer: KiroBehavior.Animals)
    {
        new FloatBehavior { typeNPC = kind }, new CircleCollider(0.75f) { IsSolid = false },
        new SceneObject("Look", at: (0, -0.95f), scale: 1.25f * River.Pixel) { new AnimalView(Pictures.Wet[kind]) },
    });
}
