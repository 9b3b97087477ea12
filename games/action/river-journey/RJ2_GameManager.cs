namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>Leads from the menu along the river into the city.</summary>
public sealed class RJ2_GameManager : PrefixedManager
{
    static readonly PerRun<bool> hasErred = new(false);

    public static RJ2_GameManager Instance => Running<RJ2_GameManager>();

    /// <summary>A stone went to a wrong gap, or a log up before its turn.</summary>
    public static bool HasErred { get => hasErred.Value; set => hasErred.Value = value; }

    /// <summary>The whole way once more, beginning with the explanation.</summary>
    public override void RestartGame()
    {
        isPlaying = false;
        base.RestartGame();
    }

    protected override void OnStart() => HasErred = false;
}
