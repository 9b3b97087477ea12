namespace Kelmo.Games.Generics;

public static class MemoryDeal
{
    /// <summary>Mixes a list so that nothing stays in its place.</summary>
    public static void RandomizeArray<T>(IList<T> list)
    {
        for (int i = list.Count - 1; i > 0; i--)
        {
            int other = Chance.Whole(0, i);
            (list[i], list[other]) = (list[other], list[i]);
        }
    }
}
