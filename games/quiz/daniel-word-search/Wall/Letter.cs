namespace Kelmo.Games.DanielCovaDosLeoes2;

/// <summary>A letter in the wall. It gleams under the finger, and stays bright until its word is found.</summary>
sealed class Letter : SceneObject
{
    readonly Image look;
    readonly char sign;

    public Letter(char sign, Vector2 at, float scale = 1) : base($"{sign}", at, scale)
    {
        (this.sign, AtRest) = (sign, scale);
        Add(look = new Image(Pictures.Scratched(sign)));
    }

    /// <summary>The word that it belongs to; most belong to none.</summary>
    public DCL_AnswerComponent? Word { get; set; }

    /// <summary>At rest: under a finger it grows for a moment.</summary>
    public float AtRest { get; }

    public bool imFound { get; private set; }

    public void Find()
    {
        imFound = true;
        look.Picture = Pictures.Gleaming(sign);
    }

    public void Touch() => this.PunchScale(new Vector2(0.25f * AtRest), 0.3f);
}
