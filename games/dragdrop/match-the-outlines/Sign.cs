namespace Kelmo.Games.AcerteAsCores;

/// <summary>Shows and says who is wanted; a tap on it says it again.</summary>
public sealed class Sign : SceneObject
{
    readonly SpokenText voice = new();
    readonly Label words = new("", new TextStyle(36, Cocoa, Weight.Bold) { Width = 690, Lines = 1 });

    public Sign() : base("Sign", Place.Top(50), active: false)
    {
        Add(voice);
        Add(new Prop(Pictures.Sign));
        Add(new SceneObject("Words", at: (36, 0)) { words });
        Add(new SceneObject("Say again", at: (-370, 0)) { voice.Button(44) });
    }

    /// <summary>What is said now takes so long.</summary>
    public float Seconds => voice.Seconds;

    public bool IsSpeaking => voice.IsSpeaking;

    public void Show(string text)
    {
        words.Text = text;
        Active = true;
        voice.Text = text;
    }
}
