namespace Kelmo.Games.DeusDesconhecido1;

/// <summary>A square that a tap turns. Wrong ones get a red rim when they are found out, and the cross and the shake of all games.</summary>
public sealed class DD1_PieceBehaviour : Component
{
    const float SpinSeconds = 1;

    public required QuarterTurn turn;

    public required SceneObject redOutline;

    /// <summary>Its top isn't at the top.</summary>
    public bool imWrong => !turn.IsUpright;

    /// <summary>One, two or three quarters: never all the way round.</summary>
    public void RotateRandom() => turn.Spin(Chance.Whole(1, 4), SpinSeconds);

    public void ShowWrong(float seconds)
    {
        redOutline.Active = true;
        Object.ToFront();
        Object.Later(seconds, () => redOutline.Active = false);
    }
}
