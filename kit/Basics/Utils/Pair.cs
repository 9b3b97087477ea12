/*
 * Holds two changeable values; the empty constructor leaves both at their defaults.
 */
namespace GamesCommon.Utils;

public class Pair<T1, T2>
{
    public T1? First;
    public T2? Second;

    public Pair() { }

    public Pair(T1 first, T2 second) => (First, Second) = (first, second);
}
