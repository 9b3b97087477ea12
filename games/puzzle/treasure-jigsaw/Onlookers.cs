using Kelmo.Films;

namespace Kelmo.Games.TesouroCeu;

/// <summary>People and animals of the week's story who look on, and are glad with the child.</summary>
sealed class Onlookers : SceneObject
{
    const float HopHeight = 34, HopSeconds = 0.5f;

    /// <param name="places">Two for the people in front of the chest; three where an animal can look over its edge between them.</param>
    public Onlookers(Vector2[] places, float scale, Gesture gesture, bool canCheer = false) : base("Onlookers")
    {
        string[] names = places.Length == 2 ? [Week.Now.Guests[0], Week.Now.Guests[2]] : Week.Now.Guests;
        Add(names.Zip(places, (name, at) => Make(name, at, scale, gesture, canCheer ? [Gesture.Cheer] : [])));
    }

    public void Cheer()
    {
        foreach (SceneObject guest in Children)
        {
            if (guest.Find<FigureView>() is FigureView person) person.Do(Gesture.Cheer);
            guest.JumpTo(guest.Position, HopHeight, HopSeconds).Again(2);
        }
    }

    static SceneObject Make(string name, Vector2 at, float scale, Gesture gesture, Gesture[] also) => Wardrobe.Role(name, 0) switch
    {
        Figure person => new Person(person with { Mood = Mood.Happy }, at, scale, gesture, also),
        Animal animal => new SceneObject(name, at: at + new Vector2(0, 118 * scale), scale: scale * 1.25f) { new Prop(animal.Head), new Sway(3, 2.2f) },
        _ => throw new FormatException($"\"{name}\" can't look on"),
    };
}
