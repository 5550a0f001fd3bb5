namespace Zorvel.Data;

/// <summary>Marks a product for a doubled first purchase, a benefit badge, or its place in a series of offers.</summary>
public enum ShopTag
{
    None = 0,
    FirstPurchaseX2 = 1,
    BaseBenefitValue = 2,
    BenefitAutoCalculated = 3,
    X1 = 4,
    X1_5 = 5,
    X2 = 6,
    Step1 = 7,
    Step2 = 8,
    Step3 = 9,
    Step4 = 10,
    Step5 = 11,
    Step6 = 12,
    FirstFree = 13,
}
