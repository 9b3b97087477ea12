namespace Kelmo.Games.TrabalhadoresVinha1;

/// <summary>The place: vineyard and shade below, a roof of leaves, and over it the whole valley in the sun.</summary>
static class Pergola
{
    /// <summary>Speeds and depths count in these: ten are the height of the screen.</summary>
    public const float Unit = 72;

    /// <summary>The cloth at rest, and half its length.</summary>
    public const float Mat = -245, HalfMat = 305;

    public const float WorkerSize = 1.4f;

    const float Roof = 246;

    public static readonly AudioClip Music = Sounds.Music("run", new Dress(Pace: 1.1, Lead: "ukulele"));

    public static readonly Figure Worker = Cast.LateWorker;

    /// <summary>In the colour of the grapes that he is to catch.</summary>
    public static Figure Dressed(GrapeColor wanted) => Worker with { Cloth = wanted.Signed().Colour, Trim = Milk, Apron = null };

    /// <summary>What stands behind the worker.</summary>
    /// <param name="size">More than 1 where the view widens.</param>
    public static SceneObject Land(float size = 1) => new("Land")
    {
        new Prop(Pictures.Valley, at: (0, 490), scale: size), new Prop(Pictures.Alley, at: (0, -100), scale: size),
    };

    /// <summary>The grapes hang from it.</summary>
    public static SceneObject Leaves() => new("Roof", at: (0, Roof)) { new Prop(Pictures.Roof) };

    /// <summary>Sun that falls through the leaves and dances over everything.</summary>
    public static SceneObject Spots() => new("Spots of sun") { new Prop(Pictures.Spots) { new Dancing() } };

    /// <summary>It has come in, since there are grapes.</summary>
    public static SceneObject Donkey(float x = 520) => new("Donkey", at: (x, -300), scale: 1.5f) { new AnimalView(Animals.Donkey) { FacesLeft = x > 0 } };

    /// <summary>What stands in front at both sides.</summary>
    public static SceneObject Posts() => new("Posts", at: (0, -340)) { new Prop(Pictures.Post, at: (-622, 0)), new Prop(Pictures.Post, at: (622, 0)) };

    public static SceneObject Frame() => new("Frame", at: (0, Mat)) { new Prop(Pictures.Frame) };

    /// <summary>The trampoline at rest.</summary>
    public static SceneObject Trampoline(GrapeColor colour) => new("Trampoline")
    {
        Frame(), new Prop(Pictures.Cloths.Map[colour], at: (-HalfMat, Mat)) { Scale = new Vector2(2 * HalfMat / Pictures.ClothLength, 1) },
        new Prop(Pictures.Signs.Map[colour], at: (0, Mat - 62)),
    };

    sealed class Dancing : Component
    {
        protected override void OnFrame()
        {
            float time = (float)Time.Now;
            Object.Position = new Vector2(16 * MathF.Sin(time * 1.9f), 9 * MathF.Sin(time * 2.7f));
        }
    }
}
