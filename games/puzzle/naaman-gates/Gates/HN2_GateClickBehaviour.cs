namespace Kelmo.Games.HistoriaNaama2;

/// <summary>A gate that hangs on a nail and is turned by a tap, and back by the next one.</summary>
public sealed class HN2_GateClickBehaviour : Gate, IPressable
{
    /// <summary>The two sluices: which of the river's flags a turn changes.</summary>
    public const string First = "Enemy", Second = "Ground";

    const float Turns = 1.5f;

    Tween? turn;
    float startRotation;
    bool firstClick = true, isDone;

    /// <summary>The angle to which the first tap turns it.</summary>
    public float zRotation = 90;

    /// <summary>It begins to open: what can't wait comes out.</summary>
    public Action? OnMoving;

    public override bool CanMove => base.CanMove && !isDone;

    /// <summary>The next tap turns it away from where it was at first.</summary>
    public bool IsAtStart => firstClick;

    public void OnPress(Pointer pointer)
    {
        if (!CanMove || Time.Scale == 0) return;
        Game.clicarPortaoSound.Play();
        if (firstClick) Open();
        else Close();
    }

    protected override void OnCreated() => startRotation = Object.Angle;

    void Open()
    {
        firstClick = false;
        OnMoving?.Invoke();
        TellRiver(isFirst: true);
        TurnTo(zRotation);
        if (imRightMove && !IsCounted) isDone = Count();
        else if (myFase.faseID == 2) myFase.LoseLevel();
    }

    void Close()
    {
        firstClick = true;
        TellRiver(isFirst: false);
        TurnTo(startRotation);
        if (Count()) isDone = true;                                   // a sluice that was shut for good stays shut
    }

    /// <summary>The first sluice stands open and is shut by its first tap, the second one the other way round.</summary>
    void TellRiver(bool isFirst)
    {
        if (myFase.Object.Find<HN2_Fase5Manager>() is not HN2_Fase5Manager river) return;
        if (Object.Tag == First) river.waterIsClose1 = isFirst;
        if (Object.Tag == Second) river.waterIsClose2 = !isFirst;
    }

    void TurnTo(float angle)
    {
        turn?.Stop();
        turn = Object.TurnTo(angle, Turns, Ease.OutBack).Then(() => OnMoved?.Invoke());
    }
}
