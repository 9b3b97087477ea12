using Kelmo.Films;

namespace Kelmo.Games.TesouroCeu;

/// <summary>People and animals of the week's story who look on, and are glad with the child.</summary>
sealed class Onlookers : SceneObject
{
    const float HopHeight = 34, HopSeconds = 0.5f, OnTop = 0.86f, Tallest = 175;

    /// <param name="places">Two for the people in front of the chest; three where one can stand on it.</param>
    public Onlookers(Vector2[] places, float scale, Gesture gesture, bool canCheer = false) : base("Onlookers")
    {
        string[] names = places.Length == 2 ? [Week.Now.Guests[0], Week.Now.Guests[2]] : Week.Now.Guests;
        Add(names.Zip(places, (name, at) => Make(name, at, at.X == 0 ? scale * OnTop : scale, gesture, canCheer ? [Gesture.Cheer] : [])));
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
        Animal animal => new SceneObject(name, at, scale * MathF.Min(1, Tallest / animal.Standing.Size.Y)) { new AnimalView(animal) },
        _ => throw new FormatException($"\"{name}\" can't look on"),
    };
}
