/*
 * Turns the steering cross into Jonah's steps. HJ2_ButtonsManager compares the cross with the last
 * direction in each frame and calls a method of HJ2_PlayerBehaviour only on a change. That method
 * sets move and sideToMove, which the walking and the sound of steps read through the functions
 * they were given. Touching the trigger reports the win to the game manager.
 */
namespace Kelmo.Games.HistoriaJonas2;

/// <summary>Jonah walks as long as a direction is held.</summary>
public sealed class HJ2_PlayerBehaviour : Component, IContactListener
{
    /// <summary>Units a second.</summary>
    public float speed = 5;

    /// <summary>A direction is held.</summary>
    public bool move;

    /// <summary>
    /// Keeps its last value after PointerUp, so it counts only while move is true.
    /// </summary>
    public Vector2 sideToMove;

    public required AudioClip andando;

    public void moveUp() => Go(Vector2.UnitY);

    public void moveDown() => Go(-Vector2.UnitY);

    public void moveLeft() => Go(-Vector2.UnitX);

    public void moveRight() => Go(Vector2.UnitX);

    public void PointerUp() => move = false;

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag == "The_Trigger") Scenes.Find<HJ2_GameManager>()!.CollisionWin();
    }

    protected override void OnCreated()
    {
        // The direction is asked for anew through the function, but speed is copied here: a later
        // change of the field doesn't reach the Stroll.
        Object.Add(new Stroll(() => move ? sideToMove : default) { Speed = speed });
        Object.Add(new SoundWhile(andando, () => move) { Volume = 0.2f });
    }

    void Go(Vector2 side) => (move, sideToMove) = (true, side);
}

/// <summary>Passes on what the thumb or the arrow keys say.</summary>
public sealed class HJ2_ButtonsManager(SteerCross cross) : Component
{
    Vector2 way;

    protected override void OnFrame()
    {
        // Without a Jonah, way stays as it was, so a direction already held is passed on as soon
        // as he is there.
        if (cross.Way == way || Scenes.Find<HJ2_PlayerBehaviour>() is not HJ2_PlayerBehaviour jonah) return;
        way = cross.Way;
        // Up and down go before left and right: (1, 1) walks up. So he never walks aslant.
        if (way.Y > 0) jonah.moveUp();
        else if (way.Y < 0) jonah.moveDown();
        else if (way.X < 0) jonah.moveLeft();
        else if (way.X > 0) jonah.moveRight();
        else jonah.PointerUp();
    }
}
