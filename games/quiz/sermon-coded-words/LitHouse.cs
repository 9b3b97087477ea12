namespace Kelmo.Games.SermaoDaMontanha;

/// <summary>
/// The house of the word that is open: each letter lights a window. When the word is right all of it shines, and the friends
/// before it cheer.
/// </summary>
sealed class LitHouse : SceneObject
{
    /// <summary>The clue's window under the roof, and the row of windows for the letters.</summary>
    public const float GableAt = 262, WindowsAt = 42;

    const float Foot = -186;

    readonly SceneObject shine = new Prop(Pictures.Glow, at: (0, 90), scale: 3.6f);
    readonly Person[] friends = [Friend(Cast.Nuva, -170), Friend(Cast.Children[0], 0), Friend(Cast.Kiro, 170)];

    public LitHouse() : base("House", active: false)
    {
        Add([new Prop(Pictures.House, at: (0, Foot)), shine, .. friends]);
        Add(new PopIn(seconds: 0.25f));
    }

    /// <summary>Its word is found.</summary>
    public bool Shines
    {
        set
        {
            shine.StopTweens();
            if (value) shine.FadeTo(1, 0.5f);
            else shine.Alpha = 0;
            foreach (Person friend in friends) friend.View.Do(value ? Gesture.Cheer : Gesture.Idle);
        }
    }

    static Person Friend(Figure who, float x) => new(who, at: (x, Foot + 2), scale: 0.86f, also: [Gesture.Cheer]);
}
