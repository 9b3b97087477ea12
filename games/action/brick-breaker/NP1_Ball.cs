namespace Kelmo.Games.NaufragioDePaulo1;

/// <summary>A round cheese that bounces off plank and walls. The way in which it comes is all that counts for the way in which it goes.</summary>
public sealed class NP1_Ball : Component, IContactListener
{
    public const float Radius = 44;

    /// <summary>Can miss the last crates for ever. After so many returns in vain the plank gives it another way.</summary>
    const int MostInVain = 5;

    static readonly float[] speeds = [3, 5, 7];

    public required SceneObject bar;

    /// <summary>Shows which speed is chosen.</summary>
    public required Image speedBar;

    public required Picture greenBar, yellowBar, redBar;

    public AudioClip? bounce;

    public float Speed = speeds[0];

    Vector2 direction, defaultPosition, defaultBarPosition;
    int inVain;

    public bool IsFalling => direction.Y < 0;

    static NP1_GameManager Game => NP1_GameManager.instance;

    public void SetSpeed(int index)
    {
        if (index < 0 || index >= speeds.Length) return;
        Speed = speeds[index];
        speedBar.Picture = index switch { 0 => greenBar, 1 => yellowBar, _ => redBar };
    }

    /// <summary>Something flew overboard.</summary>
    public void HasHit() => inVain = 0;

    /// <summary>Where it comes down to that height if nothing but the side walls is in its way.</summary>
    public float LandsAt(float height)
    {
        const float Least = Hold.Left + Radius, Wide = Hold.Right - Hold.Left - 2 * Radius;
        float x = Object.X + direction.X * MathF.Max(0, Object.Y - height) / MathF.Max(0.1f, MathF.Abs(direction.Y)) - Least;
        x = (x % (2 * Wide) + 2 * Wide) % (2 * Wide);
        return Least + (x > Wide ? 2 * Wide - x : x);
    }

    public void OnContactBegin(Collider other)
    {
        if (!Game.isPlaying) return;
        switch (other.Object.Name)
        {
            case "Piece":
                direction.Y = -MathF.Abs(direction.Y);
                NP1_GameStatus.instance.MakePoint(other.Object);
                break;
            case "Bar": GoUp(); break;
            case "ColliderUp": direction.Y = -MathF.Abs(direction.Y); break;
            case "ColliderLeft": direction.X = MathF.Abs(direction.X); break;
            case "ColliderRight": direction.X = -MathF.Abs(direction.X); break;
            case "ColliderDown": Drown(); break;
        }
    }

    protected override void OnCreated()
    {
        (defaultPosition, defaultBarPosition) = (Object.Position, bar.Position);
        direction = StartDirection();
    }

    protected override void OnFrame()
    {
        if (Game.isPlaying && NP1_GameStatus.instance.Move.IsMade) Object.Position += direction * Speed * Hold.Unit * Time.Delta;
    }

    /// <summary>Always up, and never straight up: the part aside is 0.5 to 1.</summary>
    internal static Vector2 StartDirection()
    {
        float r = Chance.Between(-1, 1);
        return new Vector2(MathF.Abs(r) < 0.5f ? r < 0 ? -0.5f : 0.5f : r, Chance.Between(0.5f, 1));
    }

    void GoUp()
    {
        bounce.Play(0.6f);
        if (++inVain > MostInVain)
        {
            inVain = 0;
            direction = StartDirection();
        }
        else direction.Y = MathF.Abs(direction.Y);
    }

    void Drown()
    {
        Game.isPlaying = false;
        NP1_GameStatus.instance.Splash(Object.WorldPosition);
        Object.Position = defaultPosition;
        bar.Position = defaultBarPosition;
        (direction, inVain) = (StartDirection(), 0);
        NP1_GameStatus.instance.LoseLife();
    }
}
