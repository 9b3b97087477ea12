namespace Kelmo.Games.NaufragioDePaulo1;

/// <summary>The plank. It moves while an arrow is held, as far as the ship's sides.</summary>
public sealed class NP1_Bar : Component, IContactListener
{
    /// <summary>Units a second.</summary>
    public float speed = 7;

    public bool right = true, left = true;

    public void MoveRight()
    {
        if (right) Step(1);
    }

    public void MoveLeft()
    {
        if (left) Step(-1);
    }

    public void OnContactBegin(Collider other) => Allow(other, false);

    public void OnContactEnd(Collider other) => Allow(other, true);

    void Allow(Collider other, bool may)
    {
        if (other.Object.Name == "ColliderRight") right = may;
        if (other.Object.Name == "ColliderLeft") left = may;
    }

    void Step(int way)
    {
        if (!NP1_GameStatus.instance.IsOver) Object.X += way * speed * Hold.Unit * Time.Delta;
    }
}
