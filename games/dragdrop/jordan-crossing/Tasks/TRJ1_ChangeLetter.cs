namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>How many things are asked for; later it is one more.</summary>
public sealed class TRJ1_ChangeLetter : Component
{
    public required Label myText;

    public required string letterToChange;

    public void ChangeLetter() => myText.Text = letterToChange;
}
