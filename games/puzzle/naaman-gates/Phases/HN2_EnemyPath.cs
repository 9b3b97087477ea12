namespace Kelmo.Games.HistoriaNaama2;

/// <summary>The bear: up and down he goes where Naaman must pass, until the way to the forest is free.</summary>
public sealed class HN2_EnemyPath : Component
{
    const float Far = 200 * Hill.Unit;

    /// <summary>Between these heights he goes.</summary>
    public required float maxDist, minDist;

    public float movingSpeed = 150;

    /// <summary>So high the forest is.</summary>
    public required float home;

    /// <summary>He has come out.</summary>
    public required Action OnHome;

    int direction = -1;

    public bool IsHome { get; private set; }

    public void MoveAway(bool isMovingUp)
    {
        if (isMovingUp) maxDist += Far;
        else minDist += Far;
    }

    protected override void OnFrame()
    {
        if (IsHome || Object.FindAbove<HN2_FaseManager>()!.IsLost) return;
        if (direction > 0 ? Object.Y >= maxDist : Object.Y <= minDist) direction = -direction;
        Object.Y += direction * movingSpeed * Time.Delta;
        if (Object.Y < home) return;
        IsHome = true;
        OnHome();
    }
}
