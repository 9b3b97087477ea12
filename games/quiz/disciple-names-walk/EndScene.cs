/*
 * Shows the end of the walk: a painted beach with thirteen tracks, the row of friends standing on
 * it, and two children with a lamb in front. Picture adds only what is seen; Build calls it and
 * adds music and the party. Feet, Size and Apart are shared by the crowd and the painted tracks,
 * so that each track begins under its walker.
 */
namespace Kelmo.Games.DiscipulosDeJesusEigthNine;

/// <summary>
/// Thirteen backs, arm in arm, on their way into the sun; behind them thirteen tracks in the sand. Two children wave to us.
/// </summary>
static class EndScene
{
    public const string SCENE_NAME = "Final";

    /// <summary>
    /// Apart is measured after scaling: 84 * 1.13 is about 95 between neighbours.
    /// </summary>
    const float Feet = -138, Size = 1.13f, Apart = 84 * Size;

    /// <summary>Jesus in the middle.</summary>
    static readonly Crowd friends = new(Seating.ArmInArm, 13) { Who = [.. Cast.Disciples.Take(6), Cast.Jesus, .. Cast.Disciples.Skip(6)] };

    /// <summary>
    /// Reads friends while drawing, so it has to stay below that field. The tracks come after the
    /// sand, or the beach would cover them.
    /// </summary>
    static readonly Picture beach = Land.Wide(land =>
    {
        land.Sky(Mix(Sky, Lilac, 0.4f), Mix(Rose, Milk, 0.3f), Mix(Apricot, Milk, 0.45f), Mix(Sun, Milk, 0.4f));
        land.Rays(640, 226, 900, 0, 180, 9);
        land.Sun(640, 226, 112, Mix(Sun, Milk, 0.25f));
        land.Hill(Mix(Lilac, Rose, 0.3f), 300, 280, 320, 350, 360, 350, 316, 280, 300);
        land.Water(350, Mix(Sun, Milk, 0.5f), Mix(Sky, Rose, 0.3f), Mix(Sky, Lake, 0.3f));
        land.Glitter(640, 354, 470, Mix(Sun, Milk, 0.6f));
        land.Beach(Sand, 440, 432, 426, 424, 426, 432, 440);
        // 13 / 2 is 6 in whole numbers, so places run from -6 to 6 with Jesus at 0.
        for (int i = 0; i < friends.People; i++) DrawTrack(land.Pen, i - friends.People / 2);
        land.Grain();
    });

    public static void Picture(Scene scene)
    {
        var view = new CrowdView(friends) { Also = [Stir.Cheer] };
        scene.Add(
            new Prop(beach),
            new SceneObject("Friends", at: (0, Feet), Size) { view, new WhenShown(() => view.Do(Stir.Cheer)) },
            new Person(Cast.Kiro, at: (-400, -340), scale: 1.35f, Gesture.Wave, facesLeft: false),
            new SceneObject("Lamb", at: (-255, -330), scale: 0.8f) { new AnimalView(Animals.Lamb) },
            new Person(Cast.Nuva, at: (250, -340), scale: 1.35f, Gesture.Wave, facesLeft: true));
    }

    public static void Build(Scene scene)
    {
        Picture(scene);
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Sounds.Music("victory")) },
            new Canvas { new PartyAfter(seconds: 9, words: Texts.Get("victory")) });
    }

    /// <summary>Steps in the sand, and the long shadow of a low sun between them.</summary>
    static void DrawTrack(Pen pen, int place)
    {
        const int Steps = 9;
        // The scene counts y upwards from the middle, the painting downwards from the top: feet at
        // -138 are at 360 + 138 = 498 here.
        const float Top = 360 - Feet, Spread = 1.3f;
        // Tracks fan out towards us: place 1 starts near 735 and ends near 763, while place 0
        // stays at 640.
        float x = 640 + place * Apart, end = 640 + place * Apart * Spread;
        pen.Gradient(Shape.Round(6, x - 34, Top, x + 34, Top, end + 44, 730, end - 44, 730), Top, 720, Clear(Plum, 0.26f), Clear(Plum, 0.04f));
        for (int step = 0; step < Steps; step++)
        {
            // Steps grow as they come nearer, from about 0.76 to 1.47. Even ones fall to the left
            // and odd ones to the right, by 9 times their size.
            float near = (step + 0.7f) / Steps, size = float.Lerp(0.7f, 1.5f, near), side = (step % 2 * 2 - 1) * 9 * size;
            pen.At(float.Lerp(x, end, near) + side, float.Lerp(Top, 720, near), size, () => DrawStep(pen));
        }
    }

    static void DrawStep(Pen pen) => pen.Mark(Shape.Blob(-5, 7, -6, -4, 0, -9, 6, -4, 5, 7, 0, 9), Clear(Mix(Clay, Chestnut, 0.4f), 0.55f));
}
