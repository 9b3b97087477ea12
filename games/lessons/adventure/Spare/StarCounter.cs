using Brotevo;

// Stars that fly to a row at the edge of the screen and are counted there.

/// <summary>Counts the stars that have arrived.</summary>
public sealed class UIController : Component
{
    const float StarWidth = 0.5f;

    public required Slider sliderSlider;

    /// <summary>Where the next star goes.</summary>
    public required SceneObject initPivot;

    int star;

    public int Star
    {
        get => star;
        set => sliderSlider.Value = star = value;
    }

    /// <summary>Each time it is asked for, it is one star further.</summary>
    public SceneObject FinalPosition
    {
        get
        {
            initPivot.X += StarWidth;
            return initPivot;
        }
    }
}

/// <summary>Lies in the level until Kiro takes it; then a copy flies to the counter.</summary>
public sealed class BT_StarCollectable : Component, IContactListener
{
    public required Template starTemplate;

    static UIController uiController => Scenes.Find<UIController>()!;

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag != Tags.PLAYER_TAG) return;
        starTemplate.Copy(at: Object.WorldPosition).Get<StarTemplate>().finalPosition = uiController.FinalPosition;
        Object.Destroy();
    }
}

/// <summary>A star on its way to the counter.</summary>
public sealed class StarTemplate : Component
{
    const float Speed = 10;

    public SceneObject? finalPosition;

    protected override void OnFrame()
    {
        if (!finalPosition.Alive()) return;
        Object.WorldPosition = Smooth.Towards(Object.WorldPosition, finalPosition.WorldPosition, Speed * Time.Delta);
        if (Object.WorldPosition != finalPosition.WorldPosition) return;
        Scenes.Find<UIController>()!.Star++;
        Object.Destroy();
    }
}
