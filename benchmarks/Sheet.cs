using System.Globalization;

namespace Kelmo.Benchmarks;

/// <summary>Prints each measure beside its goal.</summary>
sealed class Sheet
{
    public int Missed { get; private set; }

    public void Add(string what, double measured, double goal, string unit)
    {
        if (measured > goal) Missed++;
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{what,-62} {measured,8:0.00} {unit,-6} goal {goal,6:0.00}  {(measured > goal ? "MISSED" : "met")}"));
    }

    public static double Median(IEnumerable<double> times) => TimeSheet.Part([.. times.Order()], 0.5);
}
