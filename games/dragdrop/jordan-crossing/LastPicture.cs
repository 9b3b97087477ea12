namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>How the game ends: with twelve stones piled up, and somebody who tells about them. Or with a stone in the river.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add(
        new Camp(() => 0),
        new Prop(Pictures.Pile, at: (30, -285), scale: 1.7f),
        new Person(Cast.Grandfather, at: (-430, -300), scale: 1.8f, Gesture.Point),
        new Person(Cast.Children[2], at: (-245, -330), scale: 1.5f),
        new Person(Cast.Children[1], at: (330, -320), scale: 1.5f, Gesture.Cheer));

    /// <summary>Three heads look after it.</summary>
    public static Why StoneInTheRiver() => new(Why.Hearts,
        new Prop(Camp.Still),
        new Prop(Pictures.Splash, at: (44, 8), scale: 0.8f),
        Sad(Cast.StoneCarrier with { InRight = null }, 152), Sad(Cast.Joshua with { InRight = null }, 212), Sad(Cast.Crowd[5], 272));

    static Person Sad(Figure who, float x) => new(who with { Mood = Mood.Sad }, at: (x, Why.Ground - 40), scale: 1.05f);
}
