/*
 * Shows one letter of the answer as a star and changes its picture when it is pressed or reset.
 * SJ2_LevelController decides whether a touch was right.
 */
namespace Kelmo.Games.SonhosDeJose2;

/// <summary>A star with a letter of the answer.</summary>
sealed class SJ2_Ring : SceneObject
{
    readonly Image look;
    readonly char letter;
    readonly SKColor colour;

    public SJ2_Ring(char letter, SKColor colour, Vector2 at) : base($"{letter}", at)
    {
        (this.letter, this.colour) = (letter, colour);
        Add(look = new Image(Pictures.Ring(letter, Shine.Normal, colour)));
    }

    /// <summary>
    /// True after a wrong touch as well, so that Touch ignores this ring until Reset.
    /// </summary>
    public bool pressed { get; private set; }

    public void Press(bool isRight)
    {
        pressed = true;
        look.Picture = Pictures.Ring(letter, isRight ? Shine.Right : Shine.Wrong);
        if (isRight) this.PunchScale(new Vector2(0.25f), 0.35f);
        else this.ShakePosition(9, 0.5f);
    }

    public void Reset()
    {
        pressed = false;
        look.Picture = Pictures.Ring(letter, Shine.Normal, colour);
    }
}
