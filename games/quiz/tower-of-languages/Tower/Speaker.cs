/*
 * Shows one child in the look of whichever language is set: a look is built at its first use and
 * kept in a dictionary, and only the current one is active. Language must be set before Do, which
 * would throw for the empty starting value, as no look is stored under it.
 */
namespace Kelmo.Games.TorreDeBabel2;

/// <summary>A child in the clothes of its people: the same clothes, the same words.</summary>
sealed class Speaker(Vector2 at, float size, bool facesLeft = false) : SceneObject("Speaker", at, size)
{
    readonly Dictionary<string, SceneObject> looks = [];
    string language = "";

    public required Action OnTapped { get; init; }

    /// <summary>Its mouth moves meanwhile.</summary>
    public Func<bool> Talks { get; init; } = () => false;

    public string Language
    {
        get => language;
        set
        {
            language = value;
            if (!looks.ContainsKey(value)) Add(looks[value] = Dressed(value));
            foreach (var (each, look) in looks) look.Active = each == value;
        }
    }

    /// <summary>
    /// Reaches only the look now worn; a change of Language does not carry the gesture over.
    /// </summary>
    public void Do(Gesture gesture) => looks[language].Get<FigureView>().Do(gesture);

    SceneObject Dressed(string language) => new(language)
    {
        new FigureView(Words.Speaker(language)) { FacesLeft = facesLeft, Touchable = true, Also = [Gesture.Wave, Gesture.Cheer, Gesture.Oops], TalksWhile = Talks },
        new Tap(OnTapped),
    };
}
