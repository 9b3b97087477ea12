/*
 * Builds two still scenes for the desert ride: Build for the happy end, which NativityRunner2 uses
 * in its "Congratulations" scene and as its last picture, and CamelRests for a lost ride. Both set
 * up new props and figures at each call from shared pictures.
 */
namespace Kelmo.Games.Nascimento.WiseMen;

/// <summary>Three camels kneel before a small house; the presents lie on its doorstep in the light of the star.</summary>
static class LastPicture
{
    /// <summary>
    /// X counts from the middle of the group, and Build spreads it by 1.3: -56 comes to 196 - 72.8
    /// = 123.2 and 66 to 281.8, before the house at 220.
    /// </summary>
    static readonly (Picture Present, float X)[] presents = [(Pen.Draw(Things.Frankincense), -56), (Pen.Draw(Things.Gold), 6), (Pen.Draw(Things.Myrrh), 66)];

    /// <summary>
    /// The camels go from the farthest to the nearest, lower and larger each time. The wise men's
    /// right hands are emptied on copies, so the figures in Cast stay as they are.
    /// </summary>
    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.Arrival),
        new Prop(Pictures.House, at: (220, -200), scale: 1.75f),
        new Prop(Pictures.Star, at: (224, 236), scale: 1.5f) { new Sway(3, 4) },
        Kneeling(-500, -150, 1.15f),
        Kneeling(-330, -235, 1.35f),
        Kneeling(-480, -335, 1.6f),
        new Person(Cast.WiseMan with { InRight = null }, at: (-190, -190), scale: 1.25f, Gesture.Kneel),
        new Person(Cast.SecondWiseMan with { InRight = null }, at: (-70, -205), scale: 1.25f, Gesture.Kneel),
        new Person(Cast.ThirdWiseMan with { InRight = null }, at: (384, -225), scale: 1.25f, Gesture.Kneel),
        new Person(Cast.Kiro, at: (-20, -335), scale: 1.5f, Gesture.Cheer),
        new SceneObject("Presents", at: (196, -240)) { presents.Select(it => new Prop(it.Present, at: (it.X * 1.3f, 0), scale: 1.15f)) });

    static SceneObject Kneeling(float x, float y, float scale) => new("Camel", at: (x, y), scale)
    {
        (Animals.Camel with { Does = Doing.Lie, Bell = true }).View(),
    };

    /// <summary>It has lain down, and the star is behind a cloud.</summary>
    public static SceneObject[] CamelRests() =>
    [
        new Prop(Pictures.Dunes.Sky, scale: 0.6f), new Prop(Pictures.Ground, at: (0, 70), scale: 0.7f),
        new Prop(Pictures.Star, at: (-50, 84), scale: 0.5f), new Prop(Pictures.Cloud, at: (-36, 68), scale: 0.7f),
        new SceneObject("Camel", at: (30, Why.Ground), scale: 0.95f) { (Pictures.Camel with { Does = Doing.Lie }).View() },
        new Person(Cast.Kiro with { Mood = Mood.Sad }, at: (205, Why.Ground), scale: 1.2f),
    ];
}
