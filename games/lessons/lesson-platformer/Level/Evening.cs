using PlayerScripts;
using Projectile;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>
/// Ahead of Kiro it is still evening. Day comes along with him, flies ahead with each light that he throws, and a lamp that he lights wins
/// back a whole piece of land. What is won stays won.
/// </summary>
sealed class Evening : SceneObject
{
    /// <summary>Behind all who act, before land and ground.</summary>
    public const int BeforeLand = -9;

    /// <summary>So many places of day are before Kiro, behind a light that flies, and behind a lamp.</summary>
    const float BeforeKiro = 6.4f, BehindLight = 0.5f, BehindLamp = 17;

    /// <summary>From one edge to the next, on the screen: the light ends softly.</summary>
    const float Apart = 46, Wide = 1500, High = 480, Bulge = 120;

    const float PerSecond = 6;

    readonly PlayerCollider kiro;
    float goal;

    /// <param name="colour">Of the sky at that hour.</param>
    public Evening(PlayerCollider kiro, SKColor colour) : base("Evening", order: BeforeLand)
    {
        this.kiro = kiro;
        X = goal = kiro.Object.X + BeforeKiro;
        Add(new SceneObject("Veil") { new Parallax(0, 1), new SceneObject("Look", scale: LevelScene.HalfHeight / 360) { new Image(Draw(colour)) } });
        Add(new EachFrame(Follow));
    }

    /// <summary>Up to here it is day.</summary>
    public float From => X;

    /// <summary>A lamp burns.</summary>
    public void Light(float lamp) => goal = MathF.Max(goal, lamp + BehindLamp);

    void Follow()
    {
        goal = MathF.Max(goal, kiro.Object.X + BeforeKiro);
        foreach (ProjectileScript it in Scenes.FindAll<ProjectileScript>())
            if (!it.damagesPlayer) goal = MathF.Max(goal, it.Object.X + BehindLight);
        X = Smooth.Approach(X, goal, PerSecond);
    }

    /// <summary>Three sheets, each a little smaller, with the first stars.</summary>
    public static Picture Draw(SKColor colour) => Pen.Draw(pen =>
    {
        const int Sheets = 3;
        SKColor high = Mix(colour, Night, 0.45f), low = Mix(colour, Rose, 0.3f);
        for (int i = 0; i < Sheets; i++)
            pen.Gradient(Sheet(i * Apart), -High, High, Clear(high, 0.36f), Clear(colour, 0.3f), Clear(low, 0.2f), Clear(colour, 0.26f), Clear(high, 0.3f));
        for (int i = 0; i < 26; i++) pen.Mark(Shape.Star(210 + i * 53, -335 + i * 97 % 190, 4 + i % 3 * 2.5f, 0.3f, 4), Clear(Mix(Milk, Sun, 0.3f), 0.85f));
    });

    static SKPath Sheet(float from) => Shape.Build(path =>
    {
        path.MoveTo(from - Bulge, -High);
        path.QuadTo(from + Bulge, 0, from - Bulge, High);
        path.LineTo(Wide, High);
        path.LineTo(Wide, -High);
        path.Close();
    });
}
