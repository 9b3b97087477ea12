namespace Kelmo.Games.DeusDesconhecido2;

/// <summary>
/// The whole painting, small, on the column: nothing else tells who stands beside whom. It comes near when it is tapped, and after a mistake; then
/// it lies over pieces, and a tap sends it home.
/// </summary>
sealed class Goal : SceneObject
{
    const float Width = 196, Height = 151, Larger = 2.5f, Comes = 0.35f, Stays = 2;

    static readonly Vector2 home = new(528, 176), near = new(300, 60);

    bool isNear;

    public Goal(Picture whole) : base("Goal", at: (home.X, home.Y))
    {
        Add(new Image(Ui.Framed(whole, Width, Height)) { Touchable = true });
        Add(new Tap(() => { if (isNear) GoHome(); else Show(); }));
    }

    public void Show()
    {
        isNear = true;
        this.StopTweens();
        this.CancelCalls(GoHome);
        Order = 10;                                                   // before the pieces
        this.SlideTo(near, Comes, Ease.OutBack);
        this.ScaleTo(Larger, Comes, Ease.OutBack);
        this.Later(Comes + Stays, GoHome);
    }

    void GoHome()
    {
        isNear = false;
        this.CancelCalls(GoHome);
        this.ScaleTo(1, Comes);
        this.SlideTo(home, Comes).Then(() => Order = 0);
    }
}
