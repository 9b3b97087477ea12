namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>Boxes come down onto the bank, one every two seconds. At least every sixth has the letter that is wanted.</summary>
public sealed class RJ_BoxSpawner : Component
{
    const float FirstSeconds = 5, Wide = 110, HeroWide = 150;
    const int Kinds = 6, Tries = 24;

    /// <summary>Where boxes can land and from how high they come, one for each stage.</summary>
    public required float[] min, max, yPosition, spawner;

    /// <summary>What may stand on a box that comes by chance.</summary>
    public required List<string> letters;

    public required Func<string, SceneObject> box;
    public required Func<SceneObject> redBox;

    /// <summary>Long enough to read each one, and too long for who waits until he runs into the right one.</summary>
    public float timeSpawn = 2;

    /// <summary>So many boxes came since the last wanted letter; it comes again when they are more than <see cref="rightLetter"/>.</summary>
    public int count, rightLetter = 5;

    public required RJ_Kiro kiro;

    protected override void OnFirstFrame() => Run(Turns());

    /// <summary>They begin with the screen: when the story has been told, the first box is on its way.</summary>
    IEnumerator<Wait> Turns()
    {
        yield return Wait.Seconds(FirstSeconds);
        while (true)
        {
            if (RJ_GameManager.instance.isPlaying) Drop();
            yield return Wait.Seconds(timeSpawn);
        }
    }

    void Drop()
    {
        int stage = RJ_GameManager.instance.idLevel;
        string? letter = Chance.Whole(0, Kinds) == 0 ? null : NextLetter();
        SceneObject it = letter is null ? redBox() : box(letter);
        it.Position = new Vector2(FreePlace(stage, letter), spawner[stage]);
        Object.Add(it);
        count++;
    }

    /// <summary>The letter of the next box, now and then the wanted one. While an Á is wanted no A comes: a child would take it for the same.</summary>
    string NextLetter()
    {
        string wanted = RJ_UIController.instance.getNextLetter(), alike = Quote.Plain(wanted);
        if (count <= rightLetter) return letters.Where(letter => letter == wanted || letter != alike).ToList().GetRandomItem();
        count = 0;
        return wanted;
    }

    /// <summary>
    /// By chance, but where it hides no other box as far as possible. The wanted one doesn't come down where Kiro runs to anyway: who reads it
    /// turns round. While the child is led, a red one doesn't fall on his head.
    /// </summary>
    float FreePlace(int stage, string? letter)
    {
        bool isWanted = letter == RJ_UIController.instance.getNextLetter();
        return Enumerable.Range(0, Tries).Select(_ => Chance.Between(min[stage], max[stage])).MaxBy(x =>
        {
            float room = Object.Children.Select(other => MathF.Abs(other.X - x)).Append(Wide).Min();
            return letter is null && Led.Now ? MathF.Min(room, MathF.Abs(kiro.Object.X - x) - HeroWide) : isWanted ? MathF.Min(room, Passes(x, stage)) : room;
        });
    }

    /// <summary>So near he comes by while a box lies there, if he only runs to and fro.</summary>
    float Passes(float x, int stage)
    {
        const float Step = 0.1f;
        float nearest = float.MaxValue, at = kiro.Object.X, way = kiro.View.FacesLeft ? -1 : 1, speed = kiro.Get<RJ_KiroController>().speed;
        for (float time = 0; time < RJ_Box.Gone; time += Step)
        {
            at += way * speed * Step;
            if (at > max[stage] || at < min[stage]) way = -way;
            if (time > RJ_Box.FallSeconds) nearest = MathF.Min(nearest, MathF.Abs(at - x));
        }
        return nearest;
    }
}
