namespace Art;

/// <summary>The shortest way to put somebody into a scene: <c>new Person(Cast.Peter, at: (250, -320), scale: 1.35f)</c></summary>
public class Person : SceneObject
{
    /// <param name="gesture">What they do all the time; left out, they stand there and breathe.</param>
    /// <param name="also">Further gestures for <c>View.Do</c>, so that they are drawn before the scene opens.</param>
    /// <param name="facesLeft">Left out, whoever stands on the right looks to the left: everybody sees the middle.</param>
    public Person(Figure figure, Place at = default, float scale = 1, Gesture? gesture = null, Gesture[]? also = null, bool? facesLeft = null, string name = "Person") : base(name, at, scale) =>
        Add(View = new FigureView(figure, gesture) { Also = also ?? [], FacesLeft = facesLeft ?? (at.Anchor.X == 0 ? at.Offset.X : at.Anchor.X) > 0 });

    /// <summary>Lets them wave, walk and talk.</summary>
    public FigureView View { get; }
}
