namespace Kelmo.Games.TorreDeBabel2;

/// <summary>One of the builders, who holds a balloon. He waves when his word is chosen.</summary>
sealed class TB2_Builder : SceneObject
{
    const float Large = 1.16f;

    readonly FigureView view;

    public TB2_Builder(Figure figure, Vector2 at, bool facesLeft) : base("Builder", at)
    {
        view = new FigureView(figure with { InRight = null }) { FacesLeft = facesLeft, Also = [Gesture.Wave] };
        Add(new SceneObject("Look", scale: Large) { view });
    }

    public void Wave() => view.Do(Gesture.Wave);

    public void Rest() => view.Do(Gesture.Idle);
}
