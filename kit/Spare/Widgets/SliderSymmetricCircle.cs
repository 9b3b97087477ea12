namespace Dravon.UI;

/// <summary>Two arcs that grow to both sides of the top.</summary>
public sealed class SliderSymmetricCircle : Component
{
    const float HalfTurn = 180;

    /// <summary>Both fill clockwise from the top.</summary>
    public Image? backCircle, fillCircle;

    public float alpha = 1;

    /// <summary>From 0 to 1.</summary>
    public float valueBack, valueFill;

    protected override void OnAfterFrame()
    {
        Show(backCircle, valueBack, valueBack);
        Show(fillCircle, valueFill, valueFill - valueBack);
    }

    void Show(Image? circle, float part, float turn)
    {
        if (circle is null) return;
        circle.Object.Alpha = alpha;
        circle.Fill = part;
        circle.Object.Angle = turn * HalfTurn;
    }
}
