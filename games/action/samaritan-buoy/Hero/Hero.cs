using SkiaSharp;

namespace Kelmo.Games.OBomSamaritano;

/// <summary>Kiro on the bridge, with the buoy hanging below him; and those who swim there.</summary>
static class Hero
{
    /// <summary>Where he stands when his feet are on the planks.</summary>
    public const float Height = 3;

    const float Size = 1.4f * River.Pixel, Feet = River.Deck - Height, Hands = Feet + 64 * Size, Tied = -2, Ring = 0.82f, RingReach = 0.45f;

    const float SwimmerSize = 1.3f * River.Pixel;

    static readonly Template caught = new(() => new SceneObject("Caught", scale: River.Pixel, order: 5)
    {
        new SceneObject("Word", at: (0, 92)) { new PopIn(), new Label(Texts.Get("caught"), Ui.Title(56)) },
    });

    static readonly Template splash = Bursts.Water(River.Pixel), stars = Bursts.Stars(River.Pixel),
        frog = new(() => new Prop(Pictures.FrogAlone, scale: River.Pixel, name: "Frog", order: 5));

    public static KiroBehavior Kiro(float x, Bank? bank = null)
    {
        var view = new FigureView(Pictures.Kiro) { Also = [.. Strides.All, Gesture.Cheer], FacesLeft = true };
        var buoy = new Buoy { Look = new Image(Pictures.Buoy) };
        var rope = new SceneObject("Rope", at: (0, -0.55f))
        {
            new SceneObject("Strands", at: (0, Tied), scale: River.Pixel) { new Rope { Hands = Hands } },
            new SceneObject("Buoy", at: (0, Tied - Ring))
            {
                new CircleCollider(RingReach) { IsSolid = false }, buoy, new SceneObject("Look", scale: 1.15f * River.Pixel) { buoy.Look },
            },
        };
        var kiro = new KiroBehavior
        {
            m_rope = rope, m_buoyAnim = buoy, m_catchTemplate = caught, Splash = splash, Stars = stars, Frog = frog, Bank = bank ?? new Bank(),
        };
        _ = new SceneObject("Kiro", at: (x, Height)) { kiro, new SceneObject("Figure", at: (0, Feet), scale: Size) { view, new Strides(view) }, rope };
        return kiro;
    }

    /// <summary>The buoy catches it from nose to tail: as soon as the ring lies on any of it.</summary>
    public static Template Swimmer(string kind)
    {
        const float Onto = 0.7f;                                      // from the ring's middle to where it still lies on somebody
        SKRect body = Pictures.Swimmers[kind].Standing.Bounds;
        float half = MathF.Max(-body.Left, body.Right) * SwimmerSize;
        Vector2 reach = new(body.Width * SwimmerSize + 2 * (Onto - RingReach), 1.2f), middle = new(-(body.Left + body.Right) / 2 * SwimmerSize, 0);
        return new(() => new SceneObject(kind, layer: KiroBehavior.Animals)
        {
            new FloatBehavior { typeNPC = kind, HalfLength = half }, new BoxCollider(reach, middle) { IsSolid = false }, Look(kind),
        });
    }

    /// <summary>One that only belongs to a picture.</summary>
    public static SceneObject Floating(string kind, float x) => new(kind, at: (x, -2.3f))
    {
        new FloatBehavior { typeNPC = kind, m_cutscene = true }, Look(kind),
    };

    /// <summary>Wolves lie deeper in the water: else their long legs would stand in it.</summary>
    static SceneObject Look(string kind) => new("Look", at: (0, kind == Pictures.Sheep ? -1.05f : -1.45f), scale: SwimmerSize)
    {
        new AnimalView(Pictures.Swimmers[kind]),
    };
}
