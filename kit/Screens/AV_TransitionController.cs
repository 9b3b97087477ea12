namespace TransformaAguaEmVinho;

/// <summary>
/// Covers the screen with a picture that grows, so that something can change behind it, and opens it again. Without a
/// picture of its own it takes a plain round one.
/// <code>AV_TransitionController.Instance.DoIn(() => { Change(); AV_TransitionController.Instance.DoOut(null); });</code>
/// </summary>
public sealed class AV_TransitionController : SingletonBehaviour<AV_TransitionController>
{
    const int Above = 4800;

    static readonly Picture disc = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 760, 760), Mix(Sky, Milk, 0.45f)));

    int lastWay;

    /// <summary>Grows and shrinks.</summary>
    public SceneObject m_currentImage = null!;

    public float Duration = 0.5f;

    public Vector2 InScale = Vector2.One, OutScale = Vector2.Zero;

    /// <param name="light">Colours the cover until the next time: at night a light one would dazzle.</param>
    public void DoIn(Action? finishCallback, SKColor? light = null)
    {
        m_currentImage.Find<Image>()?.Tint = light ?? SkiaSharp.SKColors.White;
        Grow(InScale, finishCallback);
    }

    public void DoOut(Action? finishCallback) => Grow(OutScale, finishCallback);

    public void DoAction(Action? callback) => callback?.Invoke();

    protected override void OnCreated()
    {
        Scenes.Keep(Object);
        m_currentImage = Object.Find<Image>()?.Object ?? PlainCover();
    }

    SceneObject PlainCover()
    {
        var cover = new SceneObject("Cover") { new Image(disc) { Touchable = true } };
        cover.Scale = OutScale;
        Scenes.Keep(new Canvas("Transition", order: Above) { cover });
        return cover;
    }

    /// <summary>The last way holds. One that it overtakes is still called back in its time.</summary>
    void Grow(Vector2 size, Action? then)
    {
        int way = ++lastWay;
        Vector2 before = m_currentImage.Scale;
        m_currentImage.Animate(Duration, t => { if (way == lastWay) m_currentImage.Scale = Vector2.Lerp(before, size, t); }, Ease.OutQuad)
            .InRealTime().Then(() => then?.Invoke());
    }
}
