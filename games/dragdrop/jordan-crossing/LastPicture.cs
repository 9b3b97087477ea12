namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>How the game ends: with twelve stones piled up, and somebody who tells about them. Or with a stone in the river.</summary>
static class LastPicture
{
    public static void Build(Scene scene) => scene.Add(
        new Camp(() => 0),
        new Prop(Pictures.Pile, at: (30, -250), scale: 1.75f),
        new Person(Cast.Grandfather, at: (-430, -300), scale: 1.8f, Gesture.Point),
        new Person(Cast.Children[2], at: (-245, -330), scale: 1.5f),
        new Person(Cast.Children[1], at: (330, -320), scale: 1.5f, Gesture.Cheer));

    /// <summary>Three heads look after it.</summary>
    public static Why StoneInTheRiver() => new(Why.Hearts,
        new Prop(Camp.Still),
        new Prop(Pictures.Pile, at: (70, Why.Ground), scale: 0.5f),
        new Person(Cast.StoneCarrier with { Mood = Mood.Sad }, at: (190, Why.Ground), scale: 0.9f),
        new Person(Cast.Joshua with { Mood = Mood.Sad }, at: (255, Why.Ground), scale: 0.9f));
}
