namespace Kelmo;

/// <summary>
/// Plays a game as it should be played, with the eyes and fingers of a child. The game's tests win with it, and tours
/// reach the last screens. A game offers one as <see cref="GameCard.NewPlayer"/>.
/// </summary>
public interface IFairPlayer
{
    /// <summary>
    /// Does the next thing, or nothing while there is nothing to do. Called before every frame in which no button "Play" or
    /// "Next" waits: those are pressed without it.
    /// </summary>
    void Play(IHand hand);

    /// <summary>
    /// For a game in which a child chooses and can be wrong: whether something was wrong in this round. The tests then see to it
    /// that nobody wins without a mistake who only follows the helping hand.
    /// </summary>
    bool? HasErred => null;
}

/// <summary>What a child can see and do. Everything that takes time runs the game meanwhile.</summary>
public interface IHand
{
    /// <summary>The name of the screen that is open.</summary>
    string Scene { get; }

    /// <summary>Whether a text or an object of that name is there and nothing lies over it.</summary>
    bool CanTap(string what);

    bool CanTap(SceneObject it);

    /// <summary>Taps a text on the screen, or an object by its name; among several, one that can be tapped.</summary>
    void Tap(string what);

    void Tap(SceneObject it);

    /// <summary>Taps a place, in units from the middle of the screen.</summary>
    void Tap(Vector2 place);

    /// <summary>Taps something that moves: the eyes go with it until the finger is there.</summary>
    void Tap(Func<Vector2> place) => Tap(place());

    /// <summary>Seconds from seeing something to the tap: who taps to a beat begins so much earlier.</summary>
    float Late => 0;

    /// <summary>Without keys only one thing at a time can be pressed: nobody runs and jumps at once.</summary>
    bool HasKeys => true;

    /// <summary>Holds an object for a while.</summary>
    void Hold(SceneObject it, float seconds);

    /// <summary>Takes an object to the place of another.</summary>
    void Drag(SceneObject it, SceneObject to, float seconds = 0.4f);

    void Drag(Vector2 from, Vector2 to, float seconds = 0.4f);

    /// <summary>Presses a key, for two frames or longer.</summary>
    void Press(Key key, float seconds = 0);

    /// <summary>Holds these keys from now on and lets go of all others: run, run and jump, nothing.</summary>
    void Keep(params ReadOnlySpan<Key> keys);

    void Wait(float seconds);

    /// <summary>The first active component of that type.</summary>
    T Find<T>() where T : class;
}
