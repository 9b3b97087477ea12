namespace Kelmo.App;

/// <summary>
/// Arrows at the left and the right edge of the shelf, for who sees only its first games and doesn't know that more follow. Where it ends,
/// the arrow grows pale and goes: not at once, for who taps on and on would open the game behind it. The arrow keys do the same.
/// </summary>
sealed class ShelfArrows : Component
{
    const float Radius = 46, FromEdge = 60, Prompt = 9, KeySpeed = 900;

    /// <summary>Small hands tap twice. So much of the way must be gone before another tap counts: nothing is passed over.</summary>
    const float Arrived = 0.98f;

    /// <summary>What stood at one edge stands at the other one then, so that nothing is passed over.</summary>
    const float Kept = 380;

    /// <summary>So little is no way: who sways at an end makes the row now and then a little longer.</summary>
    const float End = 24;

    /// <summary>For so little no arrow stays: it is gone along with the rest.</summary>
    const float Remnant = 190;

    /// <summary>Seconds after the last tap on an arrow that leads nowhere any more.</summary>
    const float Lingers = 3;

    const float Pale = 0.35f;

    readonly ScrollView shelf;
    readonly SceneObject left, right;
    readonly Dictionary<SceneObject, double> tapped = [];
    float way;

    /// <param name="width">Of what is seen of the shelf.</param>
    public ShelfArrows(ScrollView shelf, float width)
    {
        this.shelf = shelf;
        left = Arrow("Left", Icon.Left, FromEdge - width / 2, -(width - Kept));
        right = Arrow("Right", Icon.Right, width / 2 - FromEdge, width - Kept);
    }

    float ToLeft => shelf.Scrolled.X * Length;

    float ToRight => (1 - shelf.Scrolled.X) * Length;

    /// <summary>Of the whole way.</summary>
    float Length => shelf.Content.Children.Sum(it => it.Size.X) - shelf.Bounds.Width;

    protected override void OnCreated() => Object.Add([left, right]);

    protected override void OnFrame()
    {
        float step = way * MathF.Min(1, Prompt * Time.RealDelta);
        way -= step;
        if (Input.Horizontal != 0) (way, step) = (0, Input.Horizontal * KeySpeed * Time.RealDelta);
        if (step != 0) shelf.Push(new Vector2(-step, 0));
        Show(left, ToLeft > End);
        Show(right, ToRight > End);
    }

    void Show(SceneObject arrow, bool leadsOn)
    {
        arrow.Alpha = leadsOn ? 1 : Pale;
        arrow.Active = leadsOn || Time.RealNow - tapped.GetValueOrDefault(arrow, double.MinValue) < Lingers;
    }

    SceneObject Arrow(string name, Icon icon, float x, float step)
    {
        var arrow = new SceneObject(name, at: (x, 0));
        arrow.Add(new RoundButton(icon, Lake, () => Go(arrow, step), Radius));
        return arrow;
    }

    void Go(SceneObject arrow, float step)
    {
        tapped[arrow] = Time.RealNow;
        float left = step > 0 ? ToRight : ToLeft;
        if (left < MathF.Abs(step) + Remnant) step = MathF.Sign(step) * (left + 2 * shelf.Margin);
        if (MathF.Abs(way) < MathF.Abs(step) * (1 - Arrived)) way = step;
    }
}
