namespace Kelmo.Games.DiscipulosDeJesusEigthNine;

/// <summary>A friend who stands at the shore, until Jesus comes to him: that happens once.</summary>
sealed class DiscipuloBehaviour(GamePieceTip piece, FigureView view, PaperMovment movment) : Component, IContactListener
{
    /// <summary>Who am I? He points at himself, then up at the boxes of his name.</summary>
    public static readonly Gesture Asks = new(2.4f, 24, AsksAt, Loop: true) { EmptyHands = true, Rests = true };

    readonly FirstOnly m_justOnce = new();

    public GamePieceTip m_discipuloPiece => piece;

    public PaperMovment Movment => movment;

    public Action<DiscipuloBehaviour>? DiscipuloCallback { get; init; }

    public Func<bool>? TalksWhile { set => view.TalksWhile = value; }

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag == "Jesus" && m_justOnce.Take()) DiscipuloCallback?.Invoke(this);
    }

    public void Ask() => view.Do(Asks);

    /// <summary>A letter of his name came to its place, or to a wrong one. Then he asks on.</summary>
    public void Answer(bool isRight) => view.Do(isRight ? Gesture.Hop : Gesture.Oops);

    public void BeGlad() => view.Do(Gesture.Cheer);

    public void Free() => view.Do(Gesture.Idle);

    static Pose AsksAt(float t, Pose own)
    {
        Pose me = Pose.Stand with { Right = new(10, -82) }, there = Pose.Stand with { Right = new(52, -140), Tilt = -4 };
        float up = Math.Clamp(4 * MathF.Sin(t * MathF.Tau) * -1 + 0.5f, 0, 1);
        return Pose.Blend(me, there, MathF.Round(up * 4) / 4);
    }
}
