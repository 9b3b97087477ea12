namespace Art;

/// <summary>The shortest way to put somebody into a scene: <c>new Person(Cast.Peter, at: (250, -320), scale: 1.35f)</c></summary>
public class Person : SceneObject
{
    /// <param name="gesture">What they do all the time; left out, they stand there and breathe.</param>
    /// <param name="facesLeft">Left out, whoever stands on the right looks to the left: everybody sees the middle.</param>
    public Person(Figure figure, Place at = default, float scale = 1, Gesture? gesture = null, bool? facesLeft = null, string name = "Person") : base(name, at, scale) =>
        Add(View = new FigureView(figure, gesture) { FacesLeft = facesLeft ?? (at.Anchor.X == 0 ? at.Offset.X : at.Anchor.X) > 0 });

    /// <summary>Lets them wave, walk and talk.</summary>
    public FigureView View { get; }
}
