namespace Kelmo.Games.Tavurin;

/// <summary>People of the story, who cheer at a right answer. None of them is one.</summary>
sealed class Onlookers : SceneObject
{
    readonly Person[] people;

    public Onlookers(IEnumerable<Figure> people) : base("People")
    {
        IsFarOff = true;
        Add(this.people = [.. people.Take(4).Select((who, i) => new Person(who, at: (-530 + i * 185, -112 + i % 2 * 6), scale: 0.9f, also: [Gesture.Cheer], facesLeft: false))]);
    }

    public void Cheer()
    {
        for (int i = 0; i < people.Length; i++)
        {
            Person one = people[i];
            one.Later(i * 0.15f, () => one.View.Do(Gesture.Cheer));
            one.Later(2.4f, () => one.View.Do(Gesture.Idle));
        }
    }
}
