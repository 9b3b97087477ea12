namespace Kelmo.Games.DaveDozeza2;

/// <summary>How much David or Goliath can still take.</summary>
public sealed class DG2_CharacterBehaviour : Component
{
    public required int life;

    /// <summary>So many hearts or shields are left.</summary>
    public required Action<int> Show { get; init; }

    public void CharacterGetHit(int lifeLost)
    {
        life -= lifeLost;
        Show(Math.Max(0, life));
    }
}
